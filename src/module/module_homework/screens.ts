export { AnswerScreen } from './screen/AnswerScreen';
export { HomeworkDetailScreen } from './screen/HomeworkDetailScreen';
export { HomeworkReportScreen } from './screen/HomeworkReportScreen';
export { HomeworkScreen } from './screen/HomeworkScreen';
export { HomeworkSearchScreen } from './screen/HomeworkSearchScreen';
