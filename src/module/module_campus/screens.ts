export { CampusScreenContainer } from './screen/CampusScreenContainer';
