/** What the user can pay with; orders name how they were paid by numbers of their own. */
export enum PayTypeEnum {
  Wechat = 1,
  Ali = 2,
  /** The school's coins: all that the App Store allows. */
  Virtual = 3,
  /** Alipay, in instalments. */
  Fpay = 4,
}
