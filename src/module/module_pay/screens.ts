export { OpenSuccessScreen } from './screen/OpenSuccessScreen';
export { PayConfirmScreen } from './screen/PayConfirmScreen';
export { PayMiddleScreen } from './screen/PayMiddleScreen';
export { PayScreen } from './screen/PayScreen';
export { PaySuccessScreen } from './screen/PaySuccessScreen';
