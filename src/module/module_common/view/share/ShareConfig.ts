/*
 * Holds the share targets as plain data: a label, a key that must exist in the picture table, and
 * the platform value that tells them apart. The last entry makes a poster instead of sending to an
 * app.
 */
import { SharePlatForm } from '@common/host/constants';
import type { ImageTable } from '@common/res/globalImages';

export interface ShareTarget {
  name: string;
  icon: keyof ImageTable;
  type: SharePlatForm;
}

/** Where the user can share to, in this order. */
export const ShareConfig: ShareTarget[] = [
  { name: '微信好友', icon: 'module_common_ic_wechat', type: SharePlatForm.WX },
  { name: '朋友圈', icon: 'module_common_ic_wechat_moment', type: SharePlatForm.WX_CIRCLE },
  { name: 'QQ好友', icon: 'module_common_ic_qq', type: SharePlatForm.QQ },
  { name: 'QQ空间', icon: 'module_common_ic_qzone', type: SharePlatForm.QZONE },
  { name: '生成海报', icon: 'module_common_ic_generating_code', type: SharePlatForm.GENERATE },
];
