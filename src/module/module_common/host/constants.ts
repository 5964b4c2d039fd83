/** Where a page can be shared to; WX and QQ are also the accounts that can log in. */
export enum SharePlatForm {
  WX = 0,
  WX_CIRCLE = 1,
  QQ = 2,
  QZONE = 3,
  /** A poster in place of a link. */
  GENERATE = 4,
}

export enum ShareStatus {
  SUCCESS = 1,
  CANCEL = 2,
  ERROR = 3,
}

export enum ShareType {
  WEB = 0,
  IMAGE = 1,
}

export enum ShareWxType {
  /** Under the page's own title. */
  NORMAL = 1,
  SPECIFY = 2,
}

/** What WeChat's own menu forwards of a page. */
export class ShareWxBean {
  share_type = ShareWxType.NORMAL;
  web_title = '';
  web_description = '';
  /** The picture's address. */
  mobile_logo = '';
  /** What the card opens, seen from the page; empty: the page itself. */
  link = '';
}

/** The host's own pages. */
export enum NATIVE_PATH {
  DOWNLOAD_PATH = 'download/my_downloaded',
  GOLD_PATH = 'gold/my_gold',
  LIBRARY_DETAIL_PATH = 'library/detail',
  PREVIEW_DETAIL_PATH = 'preview/detail',
}

export enum DOWNLOAD_ROOM_TYPE {
  SMALL_ROOM_DOWNLOAD = 'SmallDownload',
  BIG_ROOM_DOWNLOAD = 'BigDownload',
  NORMAL_ROOM_DOWNLOAD = 'NormalDownload',
}

export enum DOWNLOAD_FILE_TYPE {
  QVN_COURSEPLAYBACK_FILE = 'QVNCommonFile',
  QVN_COURSE_PACKAGE_FILE = 'QVNCoursePackageFile',
  QVN_CLASSWARE_FILE = 'QVNClassWareFile',
  QVN_OTO_COURSEWARE_FILE = 'QVNOTOCourseWareFile',
}

/** What the host keeps with each download. */
export enum DOWNLOAD_USER_INFO {
  QVN_COURSE_ID = 'QVNCourseID',
  QVN_COURSE_TITLE = 'QVNCourseTitle',
  QVN_COURSE_CHAPTER_TITLE = 'QVNCourseChapterTitle',
  QVN_COURSE_CLASSIFY_TITLE = 'QVNCourseClassifyTitle',
  QVN_COURSE_PERIOD_TITLE = 'QVNCoursePeriodTitle',
  QVN_COURSE_TYPE = 'QVNCourseType',
  QVN_CHAPTER_ID = 'QVNChapterId',
  QVN_DOWNLOAD_VIDEO_ID = 'QVNDownloadVideoId',
  QVN_ROOM_TYPE = 'QVNRoomType',
  /** Until when the course can be studied; the host spells it so. */
  QVN_COURSE_VALIABLE_TIME = 'QVNCourseValiabeTime',
  QVN_COURSE_COVER = 'QVNCourseCover',
  QVN_COURSEPACKAGE_FILE_NAME = 'QVNCoursePackageFileName',
  QVN_FILE_CLASSIFY = 'QVNFileClassify',
}
