/** `browser_fmt`: also what courses say of their views. */
export const newsTexts = { zh: { browser_fmt: '{{number}}次浏览', news: '资讯', news_detail: '资讯详情' } };
