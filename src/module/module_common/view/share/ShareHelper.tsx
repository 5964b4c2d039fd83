import { showFailure } from '@common/helper/failure/showFailure';
import { sharedLink } from '@common/helper/link/sharedLink';
import { notePage } from '@common/helper/page/notePage';
import { Once } from '@common/helper/send/Once';
import { NativeAction } from '@common/host/NativeAction';
import { navigationRef, SharedPathKey } from '@common/navigation/navigationRef';
import { showBottomModal } from '@common/ui/modal/dialogs';
import { ShareApi } from './ShareApi';
import type { ShareInfoBean } from './ShareInfoBean';
import { ShareView } from './ShareView';

export class ShareHelper {
  static readonly opening = new Once();

  /** Offers to share the page in front. `type`: what it shows, as `contentShare` of `ShareApi` numbers it. */
  static alertShareView(id: number, needGenerating: boolean, source: number, type: number) {
    const isHere = notePage();
    const open = async () => {
      const card = await ShareHelper.cardOfPage(id, source, type);
      if (card && isHere()) showBottomModal(<ShareView shareInfo={card} needGenerating={needGenerating} />);
    };
    return ShareHelper.opening.run(open).catch(showFailure);
  }

  /** What the school writes about the page in front; nothing for one that links cannot open. */
  static async cardOfPage(id: number, source: number, type: number): Promise<Partial<ShareInfoBean> | undefined> {
    const options = navigationRef.getCurrentOptions() as { [SharedPathKey]?: string } | undefined;
    const path = options?.[SharedPathKey];
    if (path === undefined) return undefined;
    await globalStore.configStore.need('other_setting');
    const url = sharedLink(NativeAction.getBaseH5Url() + path);
    const { detail, ...card } = await ShareApi.contentShare(id, source, type, url);
    return { url, ...card, content: detail, id };
  }
}
