/**
 * Adds the Chinese texts for keys such as `myHomework`, which routes and screens read through
 * `itn()`.
 */
export function HomeworkModuleIndex() {
  addTranslations({
    zh: {
      myHomework: '我的作业',
      answerQuestion: '答题',
      answerCard: '答题卡',
      homeworkDetail: '答题详情',
      homeworkSearch: '搜索作业',
    },
  });
}
