export { NewsDetailViewContainer } from './screen/NewsDetailViewContainer';
export { NewsListViewContainer } from './screen/NewsListViewContainer';
