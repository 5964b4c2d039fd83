export { CommunicateScreen } from './screen/CommunicateScreen';
