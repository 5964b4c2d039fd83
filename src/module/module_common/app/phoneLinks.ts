import { linkToHome } from '@common/navigation/linkToHome';
import { settings } from '@common/settings';
import { isWeb } from '@common/style/device';
import { Linking } from 'react-native';
import { routeOfLink } from './linking';

const FIRST_LINK_DELAY = 1500;

/** What payments and logins of other apps send back; their kits read it, it opens no page. */
const isCallback = (link: string) =>
  ['pay/?', '//oauth', settings.WX_SHARE_APP_ID, settings.QQ_APP_ID && `tencent${settings.QQ_APP_ID}`].some(
    (part) => part && link.includes(part),
  );

export function openPhoneLink(link: string) {
  if (isCallback(link)) return;
  const route = routeOfLink(link);
  if (!route) return;
  // A link may come while the advert of the start still shows. Only the main page hears the phone.
  if (!globalRouter.isOpen('home')) linkToHome();
  globalRouter.open(route.name, route.params);
}

/** On phones: opens the page that a link names, at the start and later. In a browser the address bar does it. */
export function listenToLinks() {
  if (isWeb()) return;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let closed = false;
  Linking.getInitialURL()
    .then((link) => {
      if (link && !closed) timer = setTimeout(openPhoneLink, FIRST_LINK_DELAY, link);
    })
    .catch((error) => console.warn('错误：', error));
  const subscription = Linking.addEventListener('url', ({ url }) => openPhoneLink(url));
  return () => {
    closed = true;
    clearTimeout(timer);
    subscription.remove();
  };
}
