/*
 * Registers the two public pages of this module, one written by the school and one that an
 * advertisement leads to. `number` is set for each parameter, and `channel` may be left out of the
 * address.
 */
import { lazyScreens } from '@common/navigation/lazyScreens';
import { number } from '@common/navigation/params';
import { publicPages } from '@common/navigation/routes';

declare module '@common/navigation/routes' {
  interface RouteParams {
    custom: { id: number };
    /** `channel`: the advertisement that leads here. */
    landing: { id: number; channel?: number };
  }
}

/**
 * The import stays inside the function, so that loading the route table does not itself load the
 * screens.
 */
const screen = lazyScreens(() => import('./screens'));

export const H5Routes = publicPages({
  custom: { screen: screen('CustomScreen'), path: 'custom/:id', title: '自定义页面', params: { id: number } },
  landing: {
    screen: screen('LandingScreen'),
    path: 'landing/:id/:channel?',
    title: '在线报名',
    params: { id: number, channel: number },
  },
});
