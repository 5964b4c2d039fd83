/**
 * Holds the texts by language, then key; `{{count}}` marks where a value goes.
 */
export const mainTexts = {
  en: { login: 'login', count: '{{count}}test' },
  zh: { test: '测试', count: '{{count}}test' },
};
