import type { PageBean } from '@common/bean/commonBeans';
import type {
  ApplyDetail,
  BannerBean,
  BottomNav,
  HomeBlock,
  NavItem,
  SignInfoBean,
  TagCategory,
  UserCenterBean,
  UserTag,
} from '@common/bean/mainBeans';
import { changing } from '@common/ground/ground';
import { Http } from '@common/network/Http';
import { path } from '@common/network/path';

/** Requests of the main page and its tabs. */
export class MainApi {
  static getBottomNav() {
    return Http.get<BottomNav>('api/app/nav/bottom');
  }

  /** Where a short link leads. */
  static getLink(id: string) {
    return Http.get<{ url?: string }>(path`api/app/links/${id}`);
  }

  static getNav() {
    return Http.get<NavItem[]>('api/app/nav');
  }

  static getAppIndex() {
    return Http.get<HomeBlock[]>('api/app/recommend/appIndex');
  }

  static getBanner() {
    return Http.get<BannerBean[]>('api/app/banner');
  }

  /** The popup adverts; the first is shown. */
  static getAdd() {
    return Http.get<BannerBean[]>('api/app/banner2');
  }

  static getAdvertiseBanner() {
    return Http.get<BannerBean[]>('api/app/banner?type=2');
  }

  static getUserCenterInfo() {
    return Http.get<UserCenterBean>('api/app/getUCenterInfo');
  }

  static getSignAndIntegral() {
    return Http.get<SignInfoBean>('api/app/user/integral/isSign');
  }

  /** How much homework is not handed in yet. */
  static getHomeWorkNumber() {
    return Http.get<{ no_submit_num: number }>('api/app/user/homework/listNum');
  }

  /** The kinds of messages, each with the number of unread ones. */
  static getUnReadMsgList() {
    return Http.post<{ not_read: number }[]>('api/app/message/classifyMessage');
  }

  /** The user's exam goals. */
  static getTag() {
    return Http.get<UserTag[]>('api/app/userTag');
  }

  static getAllUserTag() {
    return Http.get<TagCategory[]>('api/app/get/dict/tag');
  }

  /** `ids`: the chosen codes with commas between them. */
  static setUserTag(ids: string) {
    return Http.post('api/app/userTag', { ids });
  }

  /** Whether a course's agreement is signed: false, or the text "false", means no. */
  static getUserHasApply(course: object) {
    return Http.post<boolean | string>('api/app/acu/isSigned', course);
  }

  static signApply(signer: object, id: number) {
    return changing(Http.put(path`api/app/acu/add/${id}`, signer));
  }

  static getApplyDetail(id: number) {
    return Http.get<ApplyDetail>(path`api/app/acu/getById/${id}`);
  }

  static getApplyList<Row>(query: { is_signed: 0 | 1; page?: number }) {
    return Http.get<PageBean<Row> | Row[]>('api/app/acu/index', query);
  }

  /** Counts the installation. */
  static getAppDownLoadLog() {
    return Http.get('api/app/appDownLoadLog');
  }
}
