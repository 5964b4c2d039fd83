/** Also what courses say of their views: news come later than they. */
export const newsTexts = { zh: { browser_fmt: '{{number}}次浏览' } };
