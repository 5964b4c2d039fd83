/*
 * Sends each request about distribution through `Http` and hands the reply on as a promise, mostly
 * as it came. Where a caller needs a single field, such as a poster's address or a product's
 * commission, the method awaits the reply and takes the field out with `?.`, so an empty reply
 * gives undefined. Nothing is kept between calls and no failure is caught here: both are left to
 * the callers, such as `DistributeGlobalStore`. Ids that become part of an address go through the
 * `path` tag, which escapes them.
 */
import type { PageBean, SmsProof } from '@common/bean/commonBeans';
import { changing } from '@common/ground/ground';
import { Http } from '@common/network/Http';
import { path } from '@common/network/path';
import type {
  CommissionInfoBean,
  DistributeApplyResultBean,
  DistributeCenterBean,
  DistributeCustomerBean,
  DistributeIncomeBean,
  DistributeInviteItemBean,
  DistributeOrderBean,
  DistributeRecruitPlanBean,
  DistributeRightsBean,
  DistributeWithdrawAccountItemBean,
  DistributeWithdrawBean,
  DistributeWithdrawItemBean,
} from './distributeBeans';
import {
  type CommissionTypeEnum,
  DistributeDateTypeEnum,
  type InviteSourceEnum,
  type ShareGoodsTypeEnum,
} from './distributeEnums';

/**
 * The one part of a product's details that the two commission methods read.
 */
interface OfProduct {
  distribute_item: CommissionInfoBean;
}

/** Schools send some lists whole: they are asked for a page only once a reply announced it. */
const further = (page: number) => (page > 1 ? { page } : {});

/** The sheet that asked for it is gone: nothing else shows that the press has arrived. */
const afterSheet = { showLoading: true };

/** Requests of those who earn by recommending the school, and of their customers. */
export class DistributeApi {
  /** An empty list when the user never applied. */
  static getDistributeApplyResult(showLoading = false) {
    const url = 'api/app/distribute/apply/result';
    return Http.get<DistributeApplyResultBean | []>(url, undefined, { showLoading });
  }

  /** Whether the school takes applications. */
  static async isOpenApply() {
    const url = 'api/app/config/distribute_setting';
    const config = await Http.get<{ distribute_setting?: { is_distribute?: number } }>(url);
    // A reply without the setting, even an empty list, gives `Number(undefined)`, which is NaN, so
    // the school counts as closed.
    return Number(config?.distribute_setting?.is_distribute) === 1;
  }

  /** An empty list when there is none. */
  static getRecruitContent() {
    return Http.get<DistributeRecruitPlanBean | []>('api/app/distribute/recruitment/plan');
  }

  /** `parent_uid`: who recruited the user. */
  static apply(parent_uid: number | string = '') {
    return Http.post('api/app/distribute/apply', { parent_uid });
  }

  /** The address of a poster that promotes this product. */
  static async getShareImage(id: number, type: ShareGoodsTypeEnum, source: InviteSourceEnum) {
    // The order of the parts matters, as they are bare numbers: a poster that promotes goods 7
    // ends in `/7/1/1`, first the kind of product, then the source.
    const url = path`api/distribute/item/share/${id}/${type}/${source}`;
    const poster = await Http.get<{ img_src: string }>(url);
    return poster?.img_src;
  }

  static async getCommissionInfoCourse(id: number) {
    // The id is part of the path itself, as in `courseInfo/basis_id=5`, not a query parameter.
    return (await Http.get<OfProduct>(path`api/app/courseInfo/basis_id=${id}`))?.distribute_item;
  }

  static async getCommissionInfoGoods(id: number) {
    return (await Http.get<OfProduct>(path`api/app/goods/detail/${id}`))?.distribute_item;
  }

  static getCenterData() {
    return Http.get<DistributeCenterBean>('api/app/distribute/center');
  }

  static getRightsData() {
    return Http.get<DistributeRightsBean>('api/app/distribute/rights');
  }

  static async getUserData() {
    // Fetches the whole reply, levels included, and keeps only the user's own. A page that needs
    // both should call `getRightsData` once. Naming the class instead of `this` lets the method be
    // passed on as a bare function.
    return (await DistributeApi.getRightsData())?.rights;
  }

  static getIncomeData(date = DistributeDateTypeEnum.TODAY) {
    return Http.get<DistributeIncomeBean>('api/app/distribute/myIncome', { date }, { showLoading: true });
  }

  static getOrderData(query: object) {
    return Http.get<PageBean<DistributeOrderBean>>('api/distribute/order', query);
  }

  static getCustomerData(query: object) {
    return Http.get<PageBean<DistributeCustomerBean>>('api/app/distribute/customers', query);
  }

  /**
   * `Row` is the caller's choice and is not checked at run time. `classes` may be missing, unlike
   * the other two lists.
   */
  static getRecommendGoodsList<Row>() {
    return Http.get<{ commission_type: CommissionTypeEnum; course: Row[]; goods: Row[]; classes?: Row[] }>(
      'api/distribute/item',
    );
  }

  static getGoodsList<Row>(kind: ShareGoodsTypeEnum, page: number, query: object) {
    const url = path`api/distribute/item/all/${kind}`;
    // `further(page)` comes last so that its page wins over one in `query`. For page 1 it adds
    // nothing, and for page 2 it adds `page: 2`.
    return Http.get<PageBean<Row> & { commission_type: CommissionTypeEnum }>(url, { ...query, ...further(page) });
  }

  static getInviteList(page: number) {
    return Http.get<DistributeInviteItemBean[]>('api/app/distribute/subordinate', further(page));
  }

  static getWithdrawData() {
    return Http.get<DistributeWithdrawBean>('api/app/distribute/myIncarnated');
  }

  /** `start_at`: the year. */
  static getWithdrawList(start_at: number, page: number) {
    const url = 'api/app/distribute/incarnateL/list';
    // With 2023 and page 1 only `start_at: 2023` is sent; page 3 sends `page: 3` as well.
    return Http.get<PageBean<DistributeWithdrawItemBean>>(url, { start_at, ...further(page) });
  }

  static getWithdrawAccountList() {
    return Http.get<DistributeWithdrawAccountItemBean[]>('api/app/distribute/incarnate/account');
  }

  static addWithdrawAccount(account: SmsProof & { incarnate_name: string; incarnate_account: string }) {
    return Http.post('api/app/distribute/incarnate/account', account);
  }

  static deleteWithdrawAccount(id: number, proof: SmsProof) {
    // Options are the fourth argument of `Http.delete` and `Http.put` but the third of `Http.get`,
    // hence the undefined before them.
    return Http.delete(path`api/app/distribute/incarnate/account/${id}`, proof, undefined, afterSheet);
  }

  static setDefaultWithdrawAccount(id: number) {
    return Http.put(path`api/app/distribute/incarnate/account/default/${id}`, undefined, undefined, afterSheet);
  }

  static withdraw(withdrawal: SmsProof & { amount: string; incarnate_account_id: number }) {
    return changing(Http.post('api/app/distribute/incarnate', withdrawal));
  }

  /** Makes the user a customer of the distributor whose link led here. */
  static bindDistribute(inviterId: string) {
    // Failures must reach `DistributeGlobalStore.bindDistribute`: it forgets the inviter after a
    // refusal, but keeps him for another try after a timed-out login or any other failure.
    return Http.get(path`api/distribute/item/bind/${inviterId}`, undefined, { isQuiet: true });
  }
}
