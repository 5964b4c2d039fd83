import { warn } from '@common/helper/failure/warn';
import { sharedLink } from '@common/helper/link/sharedLink';
import { isWeb } from '@common/style/device';
import { getWebUAInfo } from '@common/style/userAgent';
import { type ShareWxBean, ShareWxType } from './constants';
import type { WechatSignature } from './weChatMenu';

/** Whether this is a page inside WeChat. */
export const isWeiXin = () => isWeb() && Boolean(getWebUAInfo()?.weiXin);

/** A query parameter of the page's address; empty when absent. Phones have no address and give the key back. */
export const getQueryByKey = (key: string) =>
  isWeb() ? (new URLSearchParams(window.location.search).get(key) ?? '') : key;

/** This is loaded with the app's start, before the page gets another address. */
const firstAddress = globalThis.location?.href;

/** Sets what WeChat's own menu forwards of this page. `sign`: asks for the school's signature of an address. */
export function shareWx(card: ShareWxBean, sign: (address: string) => Promise<WechatSignature>) {
  if (!isWeiXin()) return card;
  const { share_type, web_title, web_description: desc, mobile_logo: imgUrl } = card;
  const title = share_type === ShareWxType.SPECIFY ? web_title : document.title;
  const { href } = window.location;
  const shown = { title, desc, imgUrl, link: sharedLink(new URL(card.link, href).href) };
  // On iPhones WeChat knows a page by the address that it was loaded from, elsewhere by the present one.
  const [address] = (getWebUAInfo()?.ios ? firstAddress : href).split('#');
  import('./weChatMenu').then(({ showInMenu }) => showInMenu(shown, address, sign), warn('no card'));
  return card;
}
