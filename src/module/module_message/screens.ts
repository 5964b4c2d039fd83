export { MessageDetailScreen } from './screen/MessageDetailScreen';
export { MessageListScreen } from './screen/MessageListScreen';
