/*
 * Fills the filter menu with orders and categories, and translates its choices into the query for
 * GoodsApi.getGoodsList. The menu has no tabs of this store until loadClassify has run.
 */
import { listOf } from '@common/helper/load/listOf';
import { FilterMenu } from '@common/view/filter/FilterMenu';
import { GoodsApi, type GoodsCategory } from '../api/GoodsApi';

/**
 * queryParams recognises asc and desc by these ids, so a further order by price has to be added
 * there too.
 */
const ORDERS = [
  { id: 'id', text: '最新' },
  { id: 'hot', text: '最热' },
  { id: 'asc', text: '价格升序' },
  { id: 'desc', text: '价格降序' },
];

const optionOf = ({ id, name }: { id: number; name: string }) => ({ id, text: name });

/** Which goods are listed, and in which order. */
export class GoodsStore {
  readonly classify = new FilterMenu();

  constructor(private readonly recommend = '') {}

  async loadClassify() {
    const categories = listOf<GoodsCategory>(await GoodsApi.getGoodsClassify());
    this.classify.offer([
      { tabType: 'single', title: '排序', queryKey: 'order', selectIndex: 0, data: ORDERS },
      {
        tabType: 'double',
        title: '分类',
        queryKey: 'id',
        data: categories.map((category) => ({ ...optionOf(category), children: category.child?.map(optionOf) })),
      },
    ]);
  }

  /** The menu calls a direction what the school calls an order by price. */
  get queryParams() {
    // Taking order out leaves the chosen category, if there is one, under its own key.
    const { order, ...chosen } = this.classify.query;
    const isByPrice = order === 'asc' || order === 'desc';
    // The choice desc gives sort desc and order price, hot gives sort desc and order hot, and no
    // choice gives an empty sort and order id.
    const sorted = isByPrice
      ? { sort: String(order), order: 'price' }
      : { sort: order ? 'desc' : '', order: String(order ?? 'id') };
    return { recommend: this.recommend, ...chosen, ...sorted };
  }
}
