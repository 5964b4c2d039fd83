export { ClassesCommunityScreen } from './screen/ClassesCommunityScreen';
export { CommunityGroupDetailScreen } from './screen/CommunityGroupDetailScreen';
export { CommunityGroupScreen } from './screen/CommunityGroupScreen';
export { CommunityPostDetailScreen } from './screen/CommunityPostDetailScreen';
export { CommunityPostScreen } from './screen/CommunityPostScreen';
export { CommunityScreen } from './screen/CommunityScreen';
export { MyCommunityScreen } from './screen/MyCommunityScreen';
