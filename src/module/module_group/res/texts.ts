/**
 * Chinese page titles, under the keys that routes and headers translate.
 */
export const groupTexts = {
  zh: {
    group: '拼团',
    groupDetail: '拼团详情',
    groupUser: '团员概况',
    groupIntroduce: '拼团玩法',
  },
};
