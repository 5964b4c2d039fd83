/** In an address, what follows one of these words is nobody's business but the user's. */
const SECRETS = '(?:mobile|phone|passw|pwd|code|captcha|token|card|auth_|openid|unionid|check/course)[^/?&=]*';

/** An address as it may be logged: without mobile numbers, codes, passwords and tokens. */
export const redactUrl = (url: string) =>
  url
    .replace(new RegExp(`(${SECRETS}=)[^&#]*`, 'gi'), '$1***')
    .replace(new RegExp(`(${SECRETS}/)[^?#]+`, 'gi'), '$1***')
    .replace(/\d{11,}/g, '***');
