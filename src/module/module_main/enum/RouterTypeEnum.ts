/** What a block of the home page holds (`type`). */
export enum RouterTypeEnum {
  CHANNEL = -1,
  EMPTY = 0,
  COURSE_1 = 1,
  COURSE_2 = 2,
  TEACHER_3 = 3,
  TEACHER_4 = 4,
  OPEN_COURSE = 5,
  NEWS = 6,
  GOODS = 7,
  COURSE_PERIOD_PACKAGE = 8,
  COURSE_PACKAGE = 9,
  CLASSES = 10,
  STUDY_CALENDAR = 11,
  INTEGRAL_MALL = 12,
  SIGN = 13,
  HOMEWORK = 14,
  MESSAGE = 15,
  VIP = 16,
}

/** What a block's "more" lists (`show_more_url`). */
export enum ShowMoreUrlEnum {
  RECOMMEND = 1,
  ALL = 2,
}
