/**
 * Chinese wording for courses; `{{number}}` marks where a caller's number is filled in.
 */
export const courseTexts = {
  zh: {
    browser_fmt: '{{number}}浏览',
    sign_up_fmt: '{{number}}',
    open_class_fmt: '{{number}}观看',
    buy_fmt: '{{number}}购买',
    package_container_fmt: '包含{{number}}门课程',
    discount_fmt: '{{number}}折优惠',
    vipFree: '会员免费',
  },
};
