import type { ImagePickerOptions } from 'expo-image-picker';

/** What the server says of a request in the `code` of its reply. */
export enum HttpCodeEnum {
  SUCCESS = 200,
  ERROR_INTERCEPT = 201,
  LOGIN_TIME_OUT = 202,
  ERROR_NOT_INTERCEPT = 203,
  SCHOOL_DISABLE = 205,
  SHOW_ALERT = 301,
}

export enum FormatTimeTypeEnum {
  DATETIME = 1,
  DATE = 2,
  CN_YEAR_TO_MIN = 3,
}

export const FormatTimeTypeDict: Record<number, string> = {
  [FormatTimeTypeEnum.DATETIME]: 'yyyy/MM/dd hh:mm:ss',
  [FormatTimeTypeEnum.DATE]: 'yyyy/MM/dd',
  [FormatTimeTypeEnum.CN_YEAR_TO_MIN]: 'yyyy年MM月dd日 hh:mm',
};

// The server says yes and no in three ways, and one's yes is another's no. Each field keeps to one way, which its record names,
// as in `participate = YesOrNoEnum.NO`: the compiler then refuses the others.

/** Most fields. */
export enum YesOrNoEnum {
  YES = 1,
  NO = 2,
}

/** A few fields the other way round, such as `is_check` of what points buy. */
export enum NoOrYesEnum {
  NO = 1,
  YES = 2,
}

/** Fields that are 0 or 1, such as `is_default` of a payout account. */
export enum YesOrNoExEnum {
  NO = 0,
  YES = 1,
}

/** What a comment is about. The views of comments have kinds of their own: `CommentTypeEnun`. */
export enum CommentType {
  COURSE = 1,
  TEACHER = 2,
  BOOK = 3,
}

/** The agreements between user and school, by the name that the server gives them. */
export enum ProtocolType {
  PROTECT = 'user_protect_contract',
  REGISTER = 'user_register_contract',
}

export const ProtocolTypeText: Record<ProtocolType, string> = {
  [ProtocolType.PROTECT]: '隐私政策',
  [ProtocolType.REGISTER]: '服务协议',
};

/** What picking a picture starts from; each use changes what it needs. */
export const PickerImgaeOptions: Readonly<ImagePickerOptions> = {
  mediaTypes: 'images',
  allowsEditing: false,
  allowsMultipleSelection: true,
  selectionLimit: 9,
  base64: true,
  quality: 1,
};

/** The fields of a form that the school defines. */
export enum AttrTypeEnum {
  SINGLE_SELECT = 1,
  MULTI_SELECT = 2,
  SINGLE_TEXT = 3,
  MULTI_TEXT = 4,
  ADDRESS = 5,
  ID_CARD = 6,
  DATE = 7,
  TIME_RANGE = 8,
  SINGLE_IMAGE = 9,
  MULTI_IMAGE = 10,
}

/** Whose form it is. */
export enum ModuleTypeEnum {
  STUDENT = 1,
  COURSE = 2,
  TEACHER = 3,
  QUESTION = 4,
}
