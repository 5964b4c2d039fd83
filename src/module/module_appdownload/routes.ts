import { lazyScreens } from '@common/navigation/lazyScreens';
import { publicPages } from '@common/navigation/routes';

declare module '@common/navigation/routes' {
  interface RouteParams {
    /** For browsers: where the phone app is to be had. */
    download: {};
  }
}

const screen = lazyScreens(() => import('./screens'));

export const AppDownloadRoutes = publicPages({
  download: { screen: screen('AppdownloadScreen'), path: 'download', title: 'appDownload'.itn() },
});
