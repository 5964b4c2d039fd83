export { BindMobileScreen } from './screen/BindMobileScreen';
export { CollectUserInfoScreen } from './screen/CollectUserInfoScreen';
export { LoginScreen } from './screen/LoginScreen';
