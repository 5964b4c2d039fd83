/**
 * Chinese texts under the keys that the study card pages translate.
 */
export const studyCardTexts = { zh: { studyCard: '学习卡', studyCardExchange: '学习卡兑换' } };
