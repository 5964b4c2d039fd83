export const vipTexts = { zh: { vip: '会员', vipTreaty: '会员协议' } };
