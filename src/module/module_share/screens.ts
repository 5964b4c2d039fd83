export { ShareScreenContainter } from './screen/ShareScreenContainter';
