export { BindMobileScreen } from './screen/BindMobileScreen';
export { CollectUserInfoScreen } from './screen/CollectUserInfoScreen';
