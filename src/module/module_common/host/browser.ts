import { isWeb } from '@common/style/device';
import { getWebUAInfo } from '@common/style/userAgent';
import { type ShareWxBean, ShareWxType } from './constants';

/** Whether this is a page inside WeChat. */
export const isWeiXin = () => isWeb() && Boolean(getWebUAInfo()?.weiXin);

/** A query parameter of the page's address; empty when absent. Phones have no address and give the key back. */
export const getQueryByKey = (key: string) =>
  isWeb() ? (new URLSearchParams(window.location.search).get(key) ?? '') : key;

interface WeChatPage {
  ready(listener: () => void): void;
  updateAppMessageShareData(card: object): void;
  updateTimelineShareData(card: object): void;
}

/** Sets what WeChat's own menu forwards of this page, where the page has loaded and registered WeChat's script. */
export function shareWx(card: ShareWxBean) {
  const weChat = isWeiXin() ? (globalThis as { wx?: WeChatPage }).wx : undefined;
  weChat?.ready(() => {
    const { share_type, web_title, web_description: desc, mobile_logo: imgUrl } = card;
    const title = share_type === ShareWxType.SPECIFY ? web_title : document.title;
    const shared = { title, desc, imgUrl, link: window.location.href };
    weChat.updateAppMessageShareData(shared);
    weChat.updateTimelineShareData(shared);
  });
  return card;
}
