import { itnFormat } from '@common/i18n/translations';
import type { FilterOption, SingleTab } from './FilterTab';

const ORDERS = ['synthesis', 'newest', 'hottest', 'priceAsc', 'priceDesc'];

/** In which order the school can send what it sells. */
export const orderMenu = (): SingleTab => ({
  tabType: 'single',
  title: itnFormat('synthesis'),
  queryKey: 'order_by',
  data: ORDERS.map((key, id) => ({ text: itnFormat(key), id })),
});

/** One of these, or all. */
export const menuOf = (title: string, queryKey: string, options: FilterOption[]): SingleTab => ({
  tabType: 'single',
  title,
  queryKey,
  selectIndex: -1,
  data: [{ id: 0, text: itnFormat('all') }, ...options],
});
