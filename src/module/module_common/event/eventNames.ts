export const LoginEvent = {
  /** For the phone to send: what loads whole pages does so again. */
  LoginSuccess: 'LoginSuccess',
  /** The login page has closed without leading to another page. */
  HomeLoginSuccess: 'HomeLoginSuccess',
} as const;

/** A popover's entry was pressed: `{ visible: false }` closes the popover. */
export const HIDE_POPOVER_ALERT = 'HIDE_POPOVER_ALERT';
/** The school changed: the home page loads again. */
export const INDEXSCREEN_REFRESH = 'INDEXSCREEN_REFRESH';
/** The poster is captured: the share sheet sends the picture `url` over the channel `item`. */
export const SHARE_SHOT_IMGAE = 'SHARE_SHOT_IMGAE';
/** The user signed in for today: the user centre loads the points again. */
export const SIGN_INFO_REFRESH = 'SIGN_INFO_REFRESH';
/** A long page scrolled: 1 when its cover has left the screen, else 0. */
export const OPACITY_CHANGED = 'opacityChanged';

/** The pages that show these load again. */
export const COURSEDETAILKEY = 'courseDetailKey';
export const COURSE_LIST_KEY = 'COURSE_LIST_KEY';
export const COMMUNITY_LIST_KEY = 'community';
export const CLASS_PACKAGE_LIST_KEY = 'CLASS_PACKAGE_LIST_KEY';
export const ORDER_LIST_REFRESH = 'ORDER_LIST_REFRESH';
export const ORDER_DETAIL_REFRESH = 'ORDER_DETAIL_REFRESH';
export const AddressListRefresh = 'addressListRefresh';
export const UPDATE_COURSE_STUDY_DETAIL = 'update_study_detail';
export const UPDATE_COURSE_CALENDAR_LIST = 'update_calendar_list';
/** `{ refresh: true }`: my courses load again. */
export const UPDATE_COURSE_STUDY_LIST = 'update_study_list';
/** A course was bought: my study shows the QR picture `{ code_img, headerTitle }`, or the poster for an empty text. */
export const UPDATE_COURSE__PAY_SUCCESS = 'update_course_pay_success';

/** An address was chosen from the user's own: its id. */
export const ChooseAddressEvent = 'ChooseAddressEvent';

/** An account for withdrawals was added: their list loads again. */
export const DistributePayChooseRefresh = 'distributePayChooseRefresh';
/** Another account was chosen: the withdrawal page loads again. */
export const DistributePaymentRefresh = 'distributePaymentRefresh';
