export { BindMobileScreen } from './screen/BindMobileScreen';
export { LoginScreen } from './screen/LoginScreen';
