/*
 * Decides from a course, a group and two flags what the user is offered, and keeps no state of its
 * own. The cases stand in rule tables that are read from the top, where the first condition that
 * holds gives the answer, so the order of the rows carries meaning. The static methods hand their
 * arguments to decide with the fitting table, and normalBuyText turns the status from
 * normalBuyStatus into its text.
 */
import { CourseBuyStatus, CourseBuyStatusText, CourseValidType } from '@common/enum/CourseStatus';
import { schoolTime } from '@common/helper/value/date';
import { decide, type Rules } from '@common/helper/value/decide';
import type { SpellGroupInfoBean } from '@feature/group/bean/SpellGroupInfoBean';
import { GroupBuyStatus, GroupBuyStatusText } from '@feature/group/enum/GroupEnums';
import type { CourseDetailInfo } from '../bean/CourseDetailInfo';

interface Offer {
  course: CourseDetailInfo;
  /** Members study it for nothing. */
  isVipCourse?: boolean;
  /** The page was opened to recommend the course. */
  isPromotion?: boolean;
}

/**
 * Renewal and study stand before the sold-out and too-late rows, so who has joined is not turned
 * away: an expired course with stock 0 gives CONTINUE_BUY. VIP_FREE stands before NO_SINGLE_SALE,
 * so members get in where nobody can buy singly. is_free goes through Number because it can be the
 * string '1'.
 */
const buyRules: Rules<Offer, CourseBuyStatus> = [
  [({ course }) => Number(course.is_free) === 1, CourseBuyStatus.FREE],
  [({ isPromotion }) => isPromotion, CourseBuyStatus.GO_PROMOTION],
  [({ course }) => course.needContinueBuy(), CourseBuyStatus.CONTINUE_BUY],
  [({ course }) => course.isJoinStudy(), CourseBuyStatus.GO_STUDY],
  [({ course }) => !course.isBuyOrJoinStudy() && course.isNoStock(), CourseBuyStatus.SELL_OUT],
  [({ course }) => course.isFaceCourseEnd(), CourseBuyStatus.TIME_END],
  [({ course, isVipCourse }) => !course.isBuy() && isVipCourse, CourseBuyStatus.VIP_FREE],
  [({ course }) => course.is_allow_sold !== 0, CourseBuyStatus.NO_SINGLE_SALE],
  [() => true, CourseBuyStatus.BUY],
];

/** The same beside a group buy. */
const singleBuyRules: Rules<Offer, string> = [
  [({ isPromotion }) => isPromotion, CourseBuyStatusText[CourseBuyStatus.GO_PROMOTION]],
  [({ isVipCourse }) => isVipCourse, CourseBuyStatusText[CourseBuyStatus.VIP_FREE]],
  [({ course }) => course.is_allow_sold !== 0, CourseBuyStatusText[CourseBuyStatus.NO_SINGLE_SALE_GROUP]],
  [({ course }) => course.needContinueBuy(), CourseBuyStatusText[CourseBuyStatus.CONTINUE_BUY]],
  [() => true, GroupBuyStatusText[GroupBuyStatus.SINGLE_BUY]],
];

/** A course, or another thing that can be studied for some time. */
type Studied = Pick<CourseDetailInfo, 'needContinueBuy' | 'isBuyOrJoinStudy'>;

/**
 * Renewal comes before the complete group, so an expired course can be bought in a group again.
 * Who owns the course without a group sees no offer, while who waits in a group reaches the last
 * row and still sees it, even after buying.
 */
const groupRules: Rules<{ course: Studied; group: SpellGroupInfoBean }, boolean> = [
  [({ group }) => !group.id, false],
  [({ course }) => course.needContinueBuy(), true],
  [({ group }) => group.isGroupBuySuccess(), false],
  [({ course, group }) => !group.isJoinGroup() && course.isBuyOrJoinStudy(), false],
  [() => true, true],
];

/** What a course offers to whom: every page that sells courses asks here. */
export class CourseHelper {
  /** Whether the page sells to groups too. */
  static isShowGroup(course: Studied, group: SpellGroupInfoBean) {
    // The cast holds because the last row of the table fits everything.
    return decide(groupRules, { course, group }) as boolean;
  }

  /**
   * Without flags, GO_PROMOTION and VIP_FREE cannot come out; CourseBuyStore calls it that way and
   * handles both cases itself.
   */
  static normalBuyStatus(course: CourseDetailInfo, isVipCourse = false, isPromotion = false) {
    return decide(buyRules, { course, isVipCourse, isPromotion }) as CourseBuyStatus;
  }

  static normalBuyText(course: CourseDetailInfo, isVipCourse?: boolean, isPromotion?: boolean) {
    return CourseBuyStatusText[CourseHelper.normalBuyStatus(course, isVipCourse, isPromotion)];
  }

  /**
   * Gives the text directly, not a status. Free, joined, sold-out and late courses have no row of
   * their own here.
   */
  static groupSingleBuy(course: CourseDetailInfo, isVipCourse?: boolean, isPromotion?: boolean) {
    return decide(singleBuyRules, { course, isVipCourse, isPromotion }) as string;
  }

  /** For how long a buyer can study. */
  static courseValidText({ valid_type, valid_time }: Pick<CourseDetailInfo, 'valid_type' | 'valid_time'>) {
    // The type decides how valid_time is read: as a number of days for DAYS, as a timestamp for
    // whatever is left.
    if (valid_type === CourseValidType.FOREVER) return '长期有效';
    if (valid_type === CourseValidType.DAYS) return `${valid_time}天内有效`;
    return `${schoolTime(valid_time, 'yyyy/MM/dd')}截止`;
  }

  /** 01. for the first row. */
  static getShowIndex(place: number) {
    return `${String(place + 1).padStart(2, '0')}.`;
  }
}
