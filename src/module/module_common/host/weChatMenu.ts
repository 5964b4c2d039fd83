import { Latest } from '@common/helper/load/Latest';
import { Refusal } from '@common/network/failures';
import weChat from 'weixin-js-sdk';

/** Shows WeChat that the page is the school's. */
export interface WechatSignature {
  appId: string;
  timestamp: number;
  nonceStr: string;
  signature: string;
}

interface Card {
  title: string;
  desc: string;
  link: string;
  imgUrl: string;
}

const latest = new Latest();
/** The address that WeChat has been shown the school's signature for. */
let registered = '';
let isRefused = false;
let shown: Card;

/** While WeChat checks a further address of the page it takes no card, and it does not say when it is done. */
function send(card: Card, tries = 5) {
  if (card !== shown || tries === 0) return;
  weChat.updateAppMessageShareData({
    ...card,
    success: () => weChat.updateTimelineShareData({ ...card, success() {} }),
    fail: () => setTimeout(send, 500, card, tries - 1),
  });
}

/** Sets what WeChat's menu forwards of this page. `address`: by which WeChat knows it; `sign` asks the school. */
export function showInMenu(card: Card, address: string, sign: (address: string) => Promise<WechatSignature>) {
  // The next question would be refused too.
  if (isRefused) return;
  shown = card;
  latest.run(
    async () => (address === registered ? undefined : sign(address)),
    (signature) => {
      if (signature) {
        weChat.config({ ...signature, jsApiList: ['updateAppMessageShareData', 'updateTimelineShareData'] });
        registered = address;
      }
      weChat.ready(() => send(card));
    },
    (failure) => {
      isRefused = failure instanceof Refusal;
    },
  );
}
