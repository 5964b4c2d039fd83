/*
 * Shows a sheet of places to share a page to, and turns each press into a native call, a callback
 * or a change of page. The sheet draws those entries of `ShareConfig` that the settings or
 * `needGenerating` allow. `press` sorts what was pressed: the poster goes to `makePoster`, the
 * rest to the caller, to a picture or to a link, in that order. Pictures can also arrive from
 * outside, in an event that names its own target; both ways end in `sharePicture`.
 */
import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { SHARE_SHOT_IMGAE } from '@common/event/eventNames';
import { useEffectEvent } from '@common/helper/page/useEffectEvent';
import { SharePlatForm } from '@common/host/constants';
import { NativeAction } from '@common/host/NativeAction';
import { globalImages } from '@common/res/globalImages';
import { globalColors } from '@common/style/colors';
import { BottomSheet, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { closeModal } from '@common/ui/modal/dialogs';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { GroupPoster } from './GroupPoster';
import { ShareConfig, type ShareTarget } from './ShareConfig';
import type { ShareInfoBean } from './ShareInfoBean';

interface ShareViewProps {
  shareInfo?: Partial<ShareInfoBean>;
  /** Shared in place of the link. */
  imageUrl?: string;
  /** Offers a poster too. */
  needGenerating?: boolean;
  /** The bar below a poster, not a sheet that can be cancelled. */
  isPoster?: boolean;
  /** Of a clock-in challenge, which has a poster of its own. */
  isClockIn?: boolean;
  /** Of somebody who earns by sharing: `clickCallBack` opens the poster, and links are shared all the same. */
  isDistribute?: boolean;
  /** Invites to a group buy: its poster stands above the sheet and can be saved. */
  isSpell?: boolean;
  /**
   * Takes over presses on the places unless `isDistribute` is set, and goes before `imageUrl`. The
   * poster reaches it only with `isDistribute`.
   */
  clickCallBack?(target: ShareTarget): void;
  shareStyle?: StyleProp<ViewStyle>;
}

const { WX, WX_CIRCLE, QQ, QZONE, GENERATE } = SharePlatForm;

/** Offers where to share a page, and stays open for the next place. */
export const ShareView = observer(
  ({ shareInfo = {}, imageUrl, clickCallBack, shareStyle, ...kind }: ShareViewProps) => {
    const { id, title, content: desc, url, cover_img = '' } = shareInfo;
    const hasWeChat = globalStore.configStore.isShowWeChatLogin();
    const hasQQ = globalStore.configStore.isShowQqLogin();
    // Looked up by `type` below, so a target whose type has no key here is left out, as is the
    // poster while `needGenerating` is undefined.
    const isOffered = {
      [WX]: hasWeChat,
      [WX_CIRCLE]: hasWeChat,
      [QQ]: hasQQ,
      [QZONE]: hasQQ,
      [GENERATE]: kind.needGenerating,
    };

    const sharePicture = ({ type: scene }: ShareTarget, image: string) =>
      NativeAction.shareImage({ scene, title, desc, url, image, thumbImage: image });
    // The effect below subscribes once per mount, so a plain closure would go on sending the title
    // and link of the first render.
    const hearPoster = useEffectEvent(({ item, url: image }: { item: ShareTarget; url: string }) =>
      sharePicture(item, image),
    );
    // The settings say which places are offered.
    useEffect(() => void globalStore.configStore.loadMissing(), []);
    useEffect(() => {
      const listener = EventListenerHelper.addEventListener(SHARE_SHOT_IMGAE, hearPoster);
      // Left in place, the listener would still share pictures after the view is gone.
      return () => listener.remove();
    }, []);

    function makePoster(target: ShareTarget) {
      // Here the poster is the cover itself, so it is saved at once and the sheet stays open.
      if (kind.isSpell && !kind.isDistribute) return NativeAction.saveToCameraRoll(cover_img);
      // Comes before the callback, so a modal that the callback opens is not up yet when this one
      // closes.
      closeModal();
      if (kind.isDistribute) return clickCallBack?.(target);
      globalRouter.push('share', { punchClock: kind.isClockIn, id, shareUrl: url, abstract: desc, shareTitle: title });
    }

    // The order decides: with `clickCallBack`, `isDistribute` and `imageUrl` all given, a press on
    // `WX` passes the first three cases and shares the link, since a picture goes out only without
    // a callback.
    function press(target: ShareTarget) {
      if (target.type === GENERATE) return makePoster(target);
      if (clickCallBack && !kind.isDistribute) return clickCallBack(target);
      if (imageUrl && !clickCallBack) return sharePicture(target, imageUrl);
      // Other apps refuse a link without a title.
      const named = title || '推荐给你看看';
      NativeAction.shareUrl({ scene: target.type, title: named, desc, url, thumbImage: cover_img });
    }

    return (
      <>
        {kind.isSpell && <GroupPoster address={cover_img} />}
        <BottomSheet style={shareStyle}>
          <View style={[styles.targets, kind.isPoster && styles.below]}>
            {ShareConfig.filter(({ type }) => isOffered[type]).map((target) => {
              const isSaved = kind.isSpell && target.type === GENERATE;
              return (
                <Touchable key={target.type} style={styles.target} onPress={() => press(target)}>
                  <Picture
                    source={globalImages[isSaved ? 'module_common_save_download' : target.icon]}
                    style={styles.icon}
                  />
                  <Text style={styles.name}>{isSaved ? '保存图片' : target.name}</Text>
                </Touchable>
              );
            })}
          </View>
          {!kind.isPoster && (
            <Touchable style={styles.cancel} onPress={() => closeModal()}>
              <Text style={styles.cancelText}>取消</Text>
            </Touchable>
          )}
        </BottomSheet>
      </>
    );
  },
);

/**
 * A quarter of the width each puts four targets in a row; a fifth wraps to the next, with a gap of
 * 20. `below` comes later in the style list, so its 15 replaces the 32 above the targets.
 */
const styles = StyleSheet.create({
  targets: { paddingTop: 32, paddingBottom: 20, flexDirection: 'row', flexWrap: 'wrap', rowGap: 20 },
  below: { paddingTop: 15 },
  target: { width: '25%', alignItems: 'center' },
  icon: { width: 44, height: 44 },
  name: { marginTop: 8, fontSize: 12, color: '#333' },
  cancel: {
    height: 76,
    borderTopWidth: 16,
    borderTopColor: globalColors.backgroundColor,
    justifyContent: 'center',
    alignItems: 'center',
  },
  cancelText: { fontSize: 16, color: globalColors.titleColor },
});
