export { ClockinAlipayScreen } from './screen/ClockinAlipayScreen';
export { ClockinDetailScreen } from './screen/ClockinDetailScreen';
export { ClockinScreen } from './screen/ClockinScreen';
export { ClockinStepScreen } from './screen/ClockinStepScreen';
export { ClockinWithdrawRecordScreen } from './screen/ClockinWithdrawRecordScreen';
export { ClockinWithdrawScreen } from './screen/ClockinWithdrawScreen';
export { MyClockinScreen } from './screen/MyClockinScreen';
