export { ScheduleCommentScreen } from './screen/ScheduleCommentScreen';
export { ScheduleCommunicateScreen } from './screen/ScheduleCommunicateScreen';
export { ScheduleScreen } from './screen/ScheduleScreen';
