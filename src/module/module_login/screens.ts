export { BindMobileScreenContainer } from './screen/BindMobileScreenContainer';
export { LoginScreenContainer } from './screen/LoginScreenContainer';
