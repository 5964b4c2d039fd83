import { isIOS } from '@common/style/device';
import { FilterMenu } from '@common/view/filter/FilterMenu';
import type { FilterTab, SingleTab } from '@common/view/filter/FilterTab';
import { menuOf } from '@common/view/filter/menus';
import { ClockinTypeEnum } from '../enum/ClockinEnums';

/** The first entry is for all, and the others stand in the order of `ClockinStatusEnum`. */
const statusQuery = (tab: FilterTab) => {
  const { selectIndex = 0 } = tab as SingleTab;
  return { status: selectIndex > 0 ? selectIndex - 1 : '' };
};

/** The menus above the lists of challenges; `more`: further texts for how far a challenge is. */
export function clockinFilters(...more: string[]) {
  const types = [{ id: ClockinTypeEnum.Free, text: 'free'.itn() }];
  if (!isIOS()) types.push({ id: ClockinTypeEnum.Fee, text: '付费' });
  const states = ['notBegin'.itn(), 'process'.itn(), 'finished'.itn(), ...more].map((text) => ({ text }));
  return new FilterMenu([
    menuOf('活动类型', 'type', types),
    { ...menuOf('活动状态', 'status', states), queryParams: statusQuery },
  ]);
}
