/** The titles of the pages. What a page says besides stands in its own code. */
export const practiseTexts = {
  zh: {
    practise: '练习',
    practisePaper: '套卷练习',
    practisePaperDetail: '套卷详情',
    practisePaperInfo: '试题详情',
    practiseSpecial: '专项练习',
    practiseRandom: '随机练习',
    practisePaperQuestion: '套卷练习',
    practiseMistake: '错题集',
    practiseCollection: '收藏夹',
    practiseRecord: '练习记录',
    practiseReport: '练习报告',
    practiseFreedom: '自由组卷',
    practiseExamMine: '我的考试',
    practiseExamReport: '考试报告',
    practiseExamRecord: '考试记录',
    practiseExamDetail: '考试详情',
    practiseTestQuestion: '我的考试',
  },
};
