/*
 * Gives lesson, course and buy-button numbers their Chinese labels and answers yes-or-no questions
 * about them. `getPlayTypeTitle` asks `isLive` and `isFace` which table fits the course type, then
 * puts the label it finds in brackets. The label tables are typed `Record<number, string>`, so a
 * number without an entry compiles and yields undefined at run time. The numbers of one enum mean
 * something else in the next, so a status has to be looked up in its own table.
 */
import { checkEmpty } from '@common/helper/value/checkEmpty';
import { isFace, isLive } from './CourseType';
import { ClassLiveStatus } from './PlayEnums';

/** A live or face-to-face lesson (`play_type`). */
export enum PlayStatus {
  /**
   * In the live table this reads the same as UN_START, but it gets no tag before a title.
   */
  NOT_START = 0,
  UN_START = 1,
  LOADING = 2,
  END = 3,
  END_PLAY_BACK = 4,
  END_NOT_ALLOW_PLAY_BACK = 5,
}

export const LivePlayStatusText: Record<number, string> = {
  [PlayStatus.NOT_START]: '未开始',
  [PlayStatus.UN_START]: '未开始',
  [PlayStatus.LOADING]: '进行中',
  [PlayStatus.END]: '已结束',
  [PlayStatus.END_PLAY_BACK]: '回放',
  [PlayStatus.END_NOT_ALLOW_PLAY_BACK]: '已结束',
};

/**
 * NOT_START has no entry here; `getPlayTypeTitle` turns the undefined into an empty tag.
 */
export const FaceStatusText: Record<number, string> = {
  [PlayStatus.UN_START]: '未开始',
  [PlayStatus.LOADING]: '开课中',
  [PlayStatus.END]: '已结束',
  [PlayStatus.END_PLAY_BACK]: '已结束',
  [PlayStatus.END_NOT_ALLOW_PLAY_BACK]: '已结束',
};

/**
 * The overrides must follow the spread: before it, state 0 would be tagged 未开始 and state 2 进行中.
 */
const liveTags: Record<number, string> = {
  ...LivePlayStatusText,
  [PlayStatus.NOT_START]: '',
  [PlayStatus.LOADING]: '直播中',
};

/** The tag before a lesson's title, empty for a lesson that has no hours of its own. */
export function getPlayTypeTitle(courseType: number, playStatus: number): string {
  // State 2 gives [直播中] for type 2, [开课中] for type 7, and nothing for type 5, which falls to the
  // empty table.
  const tags = isLive(courseType) ? liveTags : isFace(courseType) ? FaceStatusText : {};
  return tags[playStatus] ? `[${tags[playStatus]}]` : '';
}

export const isStudyPlayBackEnd = (playStatus: number) => playStatus === PlayStatus.END_PLAY_BACK;
export const showStudyPlayBackView = (playStatus: number) =>
  [PlayStatus.END, PlayStatus.END_PLAY_BACK, PlayStatus.END_NOT_ALLOW_PLAY_BACK].includes(playStatus);

/** The buy button of a course. */
export enum CourseBuyStatus {
  BUY = 0,
  CONTINUE_BUY = 1,
  SELL_OUT = 2,
  JOIN_STUDY = 3,
  GO_STUDY = 4,
  TIME_END = 5,
  VIP_FREE = 6,
  NO_SINGLE_SALE = 7,
  NO_SINGLE_SALE_GROUP = 8,
  GO_PROMOTION = 9,
  FREE = 10,
}

/**
 * BUY, SELL_OUT and TIME_END share one label, so tell them apart by number.
 */
export const CourseBuyStatusText: Record<number, string> = {
  [CourseBuyStatus.BUY]: '立即报名',
  [CourseBuyStatus.CONTINUE_BUY]: '立即续报',
  [CourseBuyStatus.SELL_OUT]: '立即报名',
  [CourseBuyStatus.JOIN_STUDY]: '加入学习',
  [CourseBuyStatus.GO_STUDY]: '立即学习',
  [CourseBuyStatus.TIME_END]: '立即报名',
  [CourseBuyStatus.VIP_FREE]: '会员免费',
  [CourseBuyStatus.NO_SINGLE_SALE]: '联系客服报名',
  [CourseBuyStatus.NO_SINGLE_SALE_GROUP]: '暂不支持单买',
  [CourseBuyStatus.GO_PROMOTION]: '立即推广',
  [CourseBuyStatus.FREE]: '免费领取',
};

/**
 * Not interchangeable with `CourseBuyStatus`: 2 is bought here, but sold out there.
 */
export enum PackageCourseBuyState {
  BUY = 1,
  HAS_BUY = 2,
  SELL_OUT = 3,
}

export const PackageCourseBuyStateText: Record<number, string> = {
  [PackageCourseBuyState.BUY]: '立即报名',
  [PackageCourseBuyState.HAS_BUY]: '已报名',
  [PackageCourseBuyState.SELL_OUT]: '已售罄',
};

/** How long a bought course can be studied (`valid_type`). */
export enum CourseValidType {
  FOREVER = 1,
  END_TIME = 2,
  DAYS = 3,
}

/**
 * The same number as `ValidStatusEnum.OVERDUE`; the two must change together.
 */
const EXPIRED = 2;
export const haveExpriateStudyCourse = (validStatus: number) => validStatus === EXPIRED;

/** Whether the school sells the course. */
export enum CourseDetailStatusEnum {
  ONSHELVES = 1,
  OFFSHELVES = 2,
  TOSTAYON = 3,
}

/** No longer sold, or not yet. */
export const isOffShelf = (status: number) =>
  status === CourseDetailStatusEnum.OFFSHELVES || status === CourseDetailStatusEnum.TOSTAYON;

export const ClassLiveStatusText: Record<number, string> = {
  [ClassLiveStatus.OTO_CLASS]: '一对一',
  [ClassLiveStatus.OTD_CLASS]: '一对多',
  [ClassLiveStatus.GROUP_CLASS]: '班课',
};
export const PeriodsType = ClassLiveStatusText;
export const getClassPackageTypeName = (type: number) => ClassLiveStatusText[type];

export enum TeachingType {
  ON_LINE = 1,
  FACE = 2,
}

export const TeachingTypeText: Record<number, string> = {
  [TeachingType.ON_LINE]: '线上直播',
  [TeachingType.FACE]: '线下面授',
};

/**
 * Lessons of this type count as on site only through a classroom: (3, 2, '') is false, (3, 1,
 * '302教室') is true, while (1, 2, '') is true by its teaching type.
 */
const CLASS_LESSON = 3;
/** Whether a scheduled lesson takes place on site: it is taught there, or has a classroom. */
export const isClassGroundFace = (type?: number, teachingType?: number, classroom?: string) =>
  (!checkEmpty(type) && type !== CLASS_LESSON && teachingType === TeachingType.FACE) || !checkEmpty(classroom);
