/*
 * Builds the requests for goods: categories, lists, details, comments and the offer to groups. Ids
 * become part of the address through the path tag, while the other values travel as parameters.
 */
import type { PageBean } from '@common/bean/commonBeans';
import { Http } from '@common/network/Http';
import { path } from '@common/network/path';
import type { CommentBean } from '@common/view/comment/CommentBean';
import { GroupApi } from '@feature/group/api/GroupApi';
import type { GoodsBean } from '../bean/GoodsBean';

export interface GoodsCategory {
  id: number;
  name: string;
  child?: { id: number; name: string }[];
}

interface GoodsQuery {
  /** A category. */
  id?: number | string;
  page: number;
  sort: string;
  order: string;
  recommend: string;
}

export class GoodsApi {
  static getGoodsClassify() {
    return Http.get<GoodsCategory[]>('api/app/goods/classify');
  }

  /**
   * A missing id, 0 and an empty string all end the address in /0, so a list without a chosen
   * category needs no special call.
   */
  static getGoodsList({ id, page, sort, order, recommend }: GoodsQuery) {
    return Http.get<PageBean<Partial<GoodsBean>>>(path`api/app/goods/list/${id || 0}`, {
      page,
      sort,
      order,
      recommend,
    });
  }

  /**
   * Typed as unknown so that a caller has to map the reply before reading it, as GoodsDetailStore
   * does.
   */
  static getGoodsDetail(id: number, promoter_id?: number) {
    return Http.get<unknown>(path`api/app/goods/detail/${id}`, { promoter_id });
  }

  static getGoodsComment(id: number, page: number) {
    return Http.get<PageBean<CommentBean>>(path`api/app/goods/comments/${id}`, { page });
  }

  static spellGroupGoodsInfo(id: number) {
    return GroupApi.offerFor('goods', id);
  }
}
