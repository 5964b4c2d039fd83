/*
 * Declares the two certificate screens with their paths, titles and parameters. `RouteParams`
 * types what a caller passes, while `params` in the table names the rule for `url`, so a parameter
 * stands in both places.
 */
import { lazyScreens } from '@common/navigation/lazyScreens';
import { ownText } from '@common/navigation/params';
import type { RouteTable } from '@common/navigation/routes';

declare module '@common/navigation/routes' {
  interface RouteParams {
    certificate: {};
    /** `url`: of the certificate's picture. */
    certificateShow: { url: string };
  }
}

const screen = lazyScreens(() => import('./screens'));

export const CertificateRoutes: RouteTable = {
  certificate: { screen: screen('CertificateScreen'), path: 'certificate', title: 'certificate'.itn() },
  certificateShow: {
    screen: screen('CertificateShowScreen'),
    path: 'certificate_show',
    title: 'certificateShow'.itn(),
    params: { url: ownText },
  },
};
