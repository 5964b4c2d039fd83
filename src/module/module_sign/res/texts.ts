/**
 * Holds the module's Chinese texts under the keys that pages translate.
 */
export const signTexts = { zh: { sign: '签到' } };
