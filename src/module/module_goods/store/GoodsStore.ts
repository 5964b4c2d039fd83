import { listOf } from '@common/helper/listOf';
import type { FilterQuery, FilterTab } from '@common/view/filter/FilterTab';
import { observableRef } from 'mobx';
import { GoodsApi, type GoodsCategory } from '../api/GoodsApi';

const ORDERS = [
  { id: 'id', text: '最新' },
  { id: 'hot', text: '最热' },
  { id: 'asc', text: '价格升序' },
  { id: 'desc', text: '价格降序' },
];

const optionOf = ({ id, name }: { id: number; name: string }) => ({ id, text: name });

/** Which goods are listed, and in which order. */
export class GoodsStore {
  @observableRef accessor classify: FilterTab[] = [];
  @observableRef accessor queryParams: { id?: number | string; sort: string; order: string; recommend: string };

  constructor(recommend = '') {
    this.queryParams = { sort: '', order: 'id', recommend };
  }

  async loadClassify() {
    const categories = listOf<GoodsCategory>(await GoodsApi.getGoodsClassify());
    this.classify = [
      { tabType: 'single', title: '排序', queryKey: 'order', selectIndex: 0, data: ORDERS },
      {
        tabType: 'double',
        title: '分类',
        queryKey: 'id',
        data: categories.map((category) => ({ ...optionOf(category), children: category.child?.map(optionOf) })),
      },
    ];
  }

  /** The menu calls a direction what the school calls an order by price. */
  setChosen({ order = 'id', ...chosen }: FilterQuery) {
    const isByPrice = order === 'asc' || order === 'desc';
    const sorted = isByPrice ? { sort: order, order: 'price' } : { sort: 'desc', order: String(order) };
    this.queryParams = { ...this.queryParams, ...chosen, ...sorted };
  }
}
