import { NativeAction } from '@common/host/NativeAction';
import { globalServer } from '@common/settings';
import { StorageHelper } from '@common/storage/StorageHelper';
import { StorageKeyConstant } from '@common/storage/StorageKeyConstant';
import { isWeb } from '@common/style/device';
import { closeModal, showModal, showToast } from '@common/ui/modal/dialogs';
import { ServerSelectPopup } from './ServerSelectPopup';

const GUEST = '游客';

/** From where the user comes, and what it is about. */
export interface Visit {
  访问入口: string;
  课程名称?: string;
  课程id?: number | string;
  订单编号?: number | string;
}

/** What the outside chat's script adds to the page. */
interface OutsideChat {
  pageparam: string;
  requestChat(): void;
  switchProbe(channel: string): void;
}

/** The host still knows the last user's number after a logout. */
function registeredMobile(): string | undefined {
  const { isLogin, userInfo } = globalStore.accountStore;
  if (!isLogin) return GUEST;
  if (isWeb()) return userInfo.mobile || GUEST;
  try {
    return JSON.parse(NativeAction.getUserInfo()).mobile;
  } catch {
    return GUEST;
  }
}

function start(visit: Visit, openInPage: (chat: OutsideChat) => void, phonePage: string) {
  const visitor = { ...visit, 注册手机号: registeredMobile() };
  const text = JSON.stringify(visitor);
  if (!isWeb()) {
    globalRouter.push('web', { uri: phonePage, jsremarkKey: text });
    return;
  }
  const chat = (globalThis as { mantis?: OutsideChat }).mantis;
  if (!chat) return showToast('暂时联系不上客服，请刷新页面后重试');
  StorageHelper.save(StorageKeyConstant.CHAT_VISITOR, visitor);
  chat.pageparam = text;
  openInPage(chat);
}

/** The ways into the school's customer service, an outside chat. */
export class CustomerServiceHelper {
  static open(visit: Visit = { 访问入口: '普通页面进入' }) {
    start(visit, (chat) => chat.requestChat(), globalServer.afterAppUrl);
  }

  /** The chat for questions before or after a purchase. */
  static openChannel(visit: Visit, isPreSale: boolean) {
    const { beforUrl, afterUrl, beforAppUrl, afterAppUrl } = globalServer;
    const [script, phonePage] = isPreSale ? [beforUrl, beforAppUrl] : [afterUrl, afterAppUrl];
    start(visit, (chat) => chat.switchProbe(script), phonePage);
  }

  /** Lets the user choose the channel first. */
  static choose(visit: Visit) {
    const open = (isPreSale: boolean) => {
      closeModal();
      CustomerServiceHelper.openChannel(visit, isPreSale);
    };
    showModal(<ServerSelectPopup clickBottom={open} />);
  }
}
