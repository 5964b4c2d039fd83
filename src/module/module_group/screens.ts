export { GroupDetailScreen } from './screen/GroupDetailScreen';
export { GroupJoinPersonScreen } from './screen/GroupJoinPersonScreen';
export { GroupScreen } from './screen/GroupScreen';
export { GroupTheWayIntroduceScreen } from './screen/GroupTheWayIntroduceScreen';
