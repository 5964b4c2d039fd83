import { NativeAction } from '@common/host/NativeAction';
import { globalImages } from '@common/res/globalImages';
import { Picture, StyleSheet, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { ShareHelper } from './ShareHelper';

/** Shares the page in front, from its header. `type`: what it shows, as `contentShare` of `ShareApi` numbers it. */
export const ShareButton = ({ id, type }: { id: number; type: number }) => (
  <ShareIcon onPress={() => ShareHelper.alertShareView(id, false, 0, type)} />
);

interface ShareIconProps {
  onPress(): unknown;
  isShown?: boolean;
}

/** The same for pages that have a card of their own. */
export const ShareIcon = observer(({ onPress, isShown = NativeAction.isShowShareButton() }: ShareIconProps) =>
  isShown ? (
    <Touchable
      accessibilityLabel="分享"
      isBusy={ShareHelper.opening.isRunning}
      hitSlop={10}
      style={styles.button}
      onPress={() => void onPress()}
    >
      <Picture source={globalImages.module_common_ic_share} style={styles.icon} />
    </Touchable>
  ) : null,
);

const styles = StyleSheet.create({ button: { marginRight: 15 }, icon: { width: 22, height: 22 } });
