import { CourseBuyStatus } from '@common/enum/CourseStatus';
import { COURSEDETAILKEY } from '@common/event/eventNames';
import { refreshPage } from '@common/event/refresh';
import { showFailure } from '@common/helper/failure/showFailure';
import { mapRecord } from '@common/helper/load/mapRecord';
import { SendOnce } from '@common/helper/send/SendOnce';
import { OrderTypeEnum } from '@common/pay/payBeans';
import type { SpellGroupInfoBean } from '@feature/group/bean/SpellGroupInfoBean';
import { GroupHelper } from '@feature/group/store/GroupHelper';
import { takeFree } from '@feature/pay/store/takeFree';
import { CourseApi } from '../api/CourseApi';
import { CourseDetailInfo } from '../bean/CourseDetailInfo';
import { CourseHelper } from './CourseHelper';

/** A course as its page offers it to this user. */
export interface CourseOffer {
  course: CourseDetailInfo;
  group: SpellGroupInfoBean;
  promoter_id: number;
  /** The page was opened to recommend the course. */
  isPromotion: boolean;
  /** The user's own level. */
  vipName: string;
}

const isLoggedIn = () => globalStore.accountStore.checkLogin();

const recommend = ({ course }: CourseOffer) =>
  globalRouter.push('promotionNow', { goods_id: course.id, goods_type: 1 });

const order = ({ course: { id, course_type }, promoter_id }: CourseOffer) =>
  globalRouter.push('payConfirm', { id, promoter_id, type: course_type });

/** Beside a group buy the course cannot be bought alone while the user's own group waits. */
export const canBuyAlone = ({ course, group }: Pick<CourseOffer, 'course' | 'group'>) =>
  (!group.isJoinGroup() || group.isGroupBuySuccess()) && course.is_allow_sold === 0 && course.isHasStock();

/** What the presses on a course's buy bar do. */
export class CourseBuyStore {
  /** One press, one order. */
  readonly buying: SendOnce;

  constructor(id: number) {
    this.buying = new SendOnce({
      key: `course/${id}`,
      isRepeatRefused: true,
      readRecords: async () =>
        mapRecord(CourseDetailInfo, (await CourseApi.courseDetail(id))?.info).isBuy() ? [id] : [],
      reload: () => refreshPage(COURSEDETAILKEY, true),
    });
  }

  buy(offer: CourseOffer) {
    const { course } = offer;
    if (offer.isPromotion) return recommend(offer);
    // Only the customer service sells it.
    if (course.is_allow_sold !== 0 && !course.isJoinStudy()) return;
    if (!isLoggedIn()) return;
    const status = CourseHelper.normalBuyStatus(course);
    // Whoever has it by a class or a package studies at once.
    if (course.isVipFree() && !course.isBuy() && status !== CourseBuyStatus.GO_STUDY) return this.claim(offer);
    switch (status) {
      case CourseBuyStatus.SELL_OUT:
        return showToast('已售罄，你来晚了哦~');
      case CourseBuyStatus.TIME_END:
        return showToast('报名时间已结束哦');
      case CourseBuyStatus.GO_STUDY:
        return globalRouter.push('studyDetail', { course_id: course.id, title: course.title });
      default:
        return order(offer);
    }
  }

  buyAlone(offer: CourseOffer) {
    if (!isLoggedIn()) return;
    if (offer.isPromotion) return recommend(offer);
    if (offer.course.isVipFree()) return this.claim(offer);
    if (canBuyAlone(offer)) order(offer);
  }

  buyInGroup({ course: { id, course_type: type }, group, promoter_id }: CourseOffer) {
    const open = () => globalRouter.push('payConfirm', { id, type, spell_id: group.id, promoter_id, group_id: 0 });
    return GroupHelper.buyInGroup(group, this.buying, open);
  }

  /** Members take what their membership covers. */
  private claim({ course: { id: shop_id, course_type: shop_type }, promoter_id, vipName }: CourseOffer) {
    const buy = async () => {
      const item = { shop_id, promoter_id, shop_type, product_number: 1 };
      const order = { order_type: OrderTypeEnum.Normal, shop_infos: JSON.stringify([item]) };
      const isTaken = await takeFree(this.buying, () => CourseApi.vipBuy(order), shop_id);
      refreshPage(COURSEDETAILKEY, true);
      if (isTaken) showAlert(`您当前是${vipName}已免费报名当前课程，会员有效期内可以持续学习～`);
    };
    return this.buying.run(buy).catch(showFailure);
  }
}
