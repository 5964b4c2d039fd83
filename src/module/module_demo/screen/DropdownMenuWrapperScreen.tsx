import { DropdownMenuWrapper } from '@common/view/filter/DropdownMenuWrapper';
import { FilterMenu } from '@common/view/filter/FilterMenu';
import { SORT_STATUS } from '@common/view/filter/FilterTab';
import { useState } from 'react';
import { attributes } from '../store/attributes';

/** One tab of each kind. */
const createMenu = () =>
  new FilterMenu([
    {
      tabType: 'single',
      title: 'tab1',
      queryKey: 'courseType',
      selectIndex: 1,
      data: [
        { id: 8, text: 'test' },
        { id: 9, text: 'test2' },
      ],
    },
    { tabType: 'normal', title: 'tabxx', queryKey: 'normalKey', selectIndex: 0 },
    { tabType: 'normal', title: 'tabxx2', queryKey: 'normalKey2', selectIndex: 0 },
    { tabType: 'multi', title: 'tab3', queryKey: 'attr', selectIndex: [1, 0], data: attributes },
    { tabType: 'sort', title: '价格', queryKey: 'sortBy', selectIndex: SORT_STATUS.INIT },
  ]);

export function DropdownMenuWrapperScreen() {
  const [menu] = useState(createMenu);
  return wrapWithSafe(<DropdownMenuWrapper data={menu} onSelectCallBack={(_selection, query) => console.log(query)} />);
}
