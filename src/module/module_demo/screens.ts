export { DemoMobxDetailScreen } from './screen/DemoMobxDetailScreen';
export { DemoMobxStoreScreen } from './screen/DemoMobxStoreScreen';
export { ListScreen } from './screen/ListScreen';
export { SectionListDemoScreen } from './screen/SectionListDemoScreen';
export { SimpleListDemoScreen } from './screen/SimpleListDemoScreen';
