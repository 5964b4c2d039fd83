/*
 * Lets the user choose between two channels, drawn as picture buttons on a picture card. The left
 * one calls `clickBottom` with true, the right one with false. Only the close mark shuts the modal
 * here; a choice leaves that to the caller, as `CustomerServiceHelper.choose` does before it opens
 * the chat. Since the words are in the pictures, the accessibility labels are what a screen reader
 * can read out.
 */
import { globalImages } from '@common/res/globalImages';
import { ImageBackground, Picture, StyleSheet, Touchable } from '@common/ui';
import { closeModal } from '@common/ui/modal/dialogs';
import { View } from 'react-native';

interface ServerSelectPopupProps {
  /** Told whether the question is about something that the user has not bought yet. */
  clickBottom(isPreSale: boolean): void;
}

/** Its texts are part of the pictures. */
export const ServerSelectPopup = ({ clickBottom }: ServerSelectPopupProps) => (
  <ImageBackground source={globalImages.module_main_serverSelectBG} resizeMode="contain" style={styles.card}>
    <Touchable accessibilityLabel="关闭" hitSlop={15} style={styles.close} onPress={() => closeModal()}>
      <Picture source={globalImages.module_main_serverSelectClose} style={styles.closeIcon} />
    </Touchable>
    <View style={styles.channels}>
      <Touchable accessibilityLabel="售前咨询" onPress={() => clickBottom(true)}>
        <Picture source={globalImages.module_main_serverSelectBefBtn} style={styles.channel} />
      </Touchable>
      <Touchable accessibilityLabel="售后咨询" onPress={() => clickBottom(false)}>
        <Picture source={globalImages.module_main_serverSelectAfterBtn} style={styles.channel} />
      </Touchable>
    </View>
  </ImageBackground>
);

/**
 * The row of channels is laid over the lower part of the card. Two buttons of 78 in a width of 245
 * leave 89, shared out as 22.25 at each edge and 44.5 between them.
 */
const styles = StyleSheet.create({
  card: { width: 245, height: 273, borderRadius: 10, overflow: 'hidden', alignSelf: 'center' },
  close: { position: 'absolute', top: 20, right: 20 },
  closeIcon: { width: 13, height: 13 },
  channels: {
    position: 'absolute',
    bottom: 20,
    width: '100%',
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
  },
  channel: { width: 78, height: 30 },
});
