import { lazyScreens } from '@common/navigation/lazyScreens';
import { number } from '@common/navigation/params';
import type { RouteTable } from '@common/navigation/routes';

declare module '@common/navigation/routes' {
  interface RouteParams {
    demoList: {};
    demoDetail: { id?: number };
    simple: {};
    section: {};
    list: {};
  }
}

const screen = lazyScreens(() => import('./screens'));

export const DemoRoutes: RouteTable = {
  demoList: { screen: screen('DemoMobxStoreScreen'), path: 'demo_list', title: '' },
  demoDetail: { screen: screen('DemoMobxDetailScreen'), path: 'demo_detail', title: '', params: { id: number } },
  simple: { screen: screen('SimpleListDemoScreen'), path: 'simple', title: '简单列表' },
  section: { screen: screen('SectionListDemoScreen'), path: 'section', title: '多样式' },
  list: { screen: screen('ListScreen'), path: 'list', title: '列表' },
};
