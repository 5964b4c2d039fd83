/**
 * Holds the Chinese texts of challenges, with double braces around the values that callers pass
 * in.
 */
export const clockinTexts = {
  zh: {
    clockin: '打卡活动',
    clockinMine: '我的打卡',
    clockinWithdraw: '提现',
    clockinPunchNow: '立即打卡',
    clockinProgress: '打卡任务（需打卡{{length}}次，已完成{{completeCount}}次）',
    clockinRecords: '打卡记录',
  },
};
