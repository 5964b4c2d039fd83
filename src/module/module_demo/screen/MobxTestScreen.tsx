import { usePageStore } from '@common/helper/page/usePageStore';
import { StyleSheet, Text } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { MobxTestStore } from '../store/MobxTestStore';

export const MobxTestScreen = observer(() => {
  const store = usePageStore(() => new MobxTestStore());
  useEffect(() => {
    store.setTime();
    return () => store.clearTime();
  }, [store]);
  return wrapWithSafe(
    <Text>
      测试值变化<Text style={styles.number}>{store.data.num}</Text>
    </Text>,
  );
});

const styles = StyleSheet.create({ number: { fontSize: 20, color: 'green' } });
