import type { CheckedInfo } from '@common/view/filter/CheckedInfo';
import { DoubleSelectList } from '@common/view/filter/DoubleSelectList';
import { DropdownMenu, type DropdownMenuRef } from '@common/view/filter/DropdownMenu';
import { MenuTabView } from '@common/view/filter/MenuTabView';
import { MultiAttrSelectList } from '@common/view/filter/MultiAttrSelectList';
import { SingleSelectList } from '@common/view/filter/SingleSelectList';
import { useRef, useState } from 'react';
import { attributes } from '../store/attributes';

const words = ['test', 't2', 't4'];
const subjects = Object.entries({
  语文: ['语文1', '语文2', '语文3'],
  数学: ['语文6', '语文8', '语文9'],
  英语: ['语文1', '语文2', '语文3'],
}).map(([text, children]) => ({ text, children: children.map((child) => ({ text: child })) }));

/** A menu put together by hand; a page that only filters a list takes a `DropdownMenuWrapper`. */
export function DropdownMenuScreen() {
  const menu = useRef<DropdownMenuRef>(null);
  const [singleCheck, setSingleCheck] = useState(-1);
  const [doubleCheck, setDoubleCheck] = useState<Partial<CheckedInfo>>({ leftIndex: 0, rightIndex: -1 });
  const [multiCheck, setMultiCheck] = useState<number[]>();

  const choose = <Choice,>(panel: number, set: (choice: Choice) => void) => {
    return (choice: Choice) => {
      set(choice);
      menu.current?.openOrClosePanel(panel);
    };
  };
  const chooseAttributes = choose(2, setMultiCheck);

  const panels = [
    <SingleSelectList key="single" data={words} selectIndex={singleCheck} onItemClick={choose(0, setSingleCheck)} />,
    <DoubleSelectList
      key="double"
      listData={subjects}
      checkLeftIndex={doubleCheck.leftIndex}
      checkRightIndex={doubleCheck.rightIndex}
      onClickRightItem={choose(1, setDoubleCheck)}
    />,
    <MultiAttrSelectList
      key="multi"
      data={attributes}
      contentWidth={300}
      selectIndex={multiCheck}
      onResetCallBack={() => chooseAttributes([])}
      onConfirmCallBack={chooseAttributes}
    />,
  ];

  return wrapWithSafe(
    <DropdownMenu
      ref={menu}
      tabs={[{ title: 'test' }, { title: 'test2' }, { title: 'test3' }]}
      contentPositions={['top', 'top', 'right']}
      renderTab={(index, isOpen, title) => (
        <MenuTabView title={title} isChecked={isOpen} selectedValue={index === 0 && singleCheck > 0 ? 'test' : ''} />
      )}
      renderContent={(index) => panels[index]}
    />,
  );
}
