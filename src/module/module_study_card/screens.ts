export { StudyCardListScreen } from './screen/StudyCardListScreen';
export { SudtyCardExchangeScreen } from './screen/SudtyCardExchangeScreen';
