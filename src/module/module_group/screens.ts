export { GroupDetailScreen } from './screen/GroupDetailScreen';
export { GroupJoinPersonScreen } from './screen/GroupJoinPersonScreen';
export { GroupTheWayIntroduceScreen } from './screen/GroupTheWayIntroduceScreen';
