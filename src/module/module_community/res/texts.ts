/**
 * Holds the Chinese page titles under the keys that pages translate.
 */
export const communityTexts = {
  zh: {
    community: '圈子',
    groupList: '圈子列表',
    postDetail: '帖子详情',
    communityPost: '发布帖子',
    communityGroupDetail: '圈子详情',
    myCommunity: '我的圈子',
    classesCommunity: '班级圈子',
  },
};
