/** Under which names the app keeps its records on the device. */
export const StorageKeyConstant = {
  /** Who is logged in, with the token. */
  LOGIN: 'login',
  /** Whose login has expired: until somebody else logs in, he may come back. */
  LAST_USER: 'last_user',
  /** The last login reply. */
  LOGIN_INFO: 'login_info',
  /** Inside the phone app: its last login or logout that this page has followed. */
  APP_LOGIN: 'app_login',
  SCHOOL: 'currentSchool',
  /** The configuration group of the same name as last received. */
  CONFIG_SYSTEM_WEB_CONFIG: 'system_webConfig',
  /** The day on which the user closed the download banner. */
  APP_DOWNLOAD_INFO: 'app_download_info',
  /** The distributor whose link led a guest here. With the id of a student behind it: his, until the server has noted it. */
  INVITER: 'distribute_uid',
  NAVIGATION_STATE: 'NAVIGATION_STATE',
  /** The last payment that was begun: it may have been paid without the app's knowing. */
  BEGUN_PAYMENT: 'begun_payment',
  /** What students have answered and the school does not have yet. */
  UNSENT_ANSWERS: 'unsent_answers',
  /** How long the runs have taken that are not handed in. */
  RUN_TIMES: 'run_times',
  /** 1 once somebody has paid in this browser. */
  USER_PAYED: 'user_payed',
  /** Whom the customer service's outside chat talks to, which looks for it under this name. */
  CHAT_VISITOR: 'mantisFormLeaveMsg',
} as const;

/** The searches before, by the page. They go with their user. */
export const SEARCH_HISTORIES = [
  'APPOINTMENTHISTORYSEARCH',
  'BOOKHISTORYSEARCH',
  'CLASSESHISTORYSEARCH',
  'CLASSPACKAGEHISTORYSEARCH',
  'COURSEHISTORYSEARCH',
  'HOMEWORK_HISTORY',
  'INTEGRALHISTORYSEARCH',
  'PACKAGECOURSEHISTORYSEARCH',
  'PERIODAPPOINTMENTHISTORYSEARCH',
  'TEACHERHISTORYSEARCH',
] as const;
