import { Button, Text } from '@common/ui';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';

/** How four kinds of value live through the drawings of a page. */
export function UseHookScreen() {
  let plain = 1;
  const kept = useRef(1);
  const [state, setState] = useState(11);
  let text = '初始值： init';
  text = useMemo(() => '更改时机： useMemo', []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the page shows when an effect runs
  useEffect(() => {
    // Too late to be seen.
    text = '更改时机： useEffect';
    console.log('重绘后', plain, kept.current, state);
    return () => console.log('组件销毁触发');
  }, [state]);

  useFocusEffect(useCallback(() => console.log('页面被打开触发'), []));

  const redraw = () => {
    console.log('重绘前', plain, kept.current, state);
    setState(state + 1);
  };

  return wrapWithSafe(
    <>
      <Text>直接创建的变量页面展示:{plain}</Text>
      <Button onPress={() => console.log(++plain)}>更改变量值，点击+1</Button>
      <Text>useRef的current页面展示:{kept.current}</Text>
      <Button onPress={() => console.log(++kept.current)}>更改current值，点击+1</Button>
      <Text>useState的state页面展示:{state}</Text>
      <Button onPress={redraw}>更改state值，点击+1</Button>
      <Button onPress={() => globalRouter.push('MobxTest')}>下个页面</Button>
      <Text>useMemo和useEffect更改的变量页面展示:{text}</Text>
    </>,
  );
}
