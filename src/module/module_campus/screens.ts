export { CampusScreen } from './screen/CampusScreen';
