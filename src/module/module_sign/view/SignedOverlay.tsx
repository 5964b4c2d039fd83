/*
 * Shows the congratulation for as long as isShowSignCompeled is true in the store. The store sets
 * it once a sign-in has brought its record; the cross sets it back, and the observer then hides
 * the modal.
 */
import { ImageBackground, Modal, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import type { SignStore } from '../store/SignStore';

/** Congratulates on today's sign-in. Only its cross closes it. */
export const SignedOverlay = observer(({ store }: { store: SignStore }) => (
  <Modal visible={store.isShowSignCompeled}>
    <ImageBackground source={globalImages.module_sign_bg_signed} style={styles.picture}>
      <Text style={styles.text}>恭喜获得1积分</Text>
      <Touchable
        accessibilityLabel="关闭"
        hitSlop={10}
        style={styles.close}
        onPress={() => store.setIsShowSignCompeled(false)}
      >
        <Picture source={globalImages.module_sign_close} style={styles.cross} />
      </Touchable>
    </ImageBackground>
  </Modal>
));

/**
 * The text starts 225 down a picture 300 high, and the cross is out of the flow, so it does not
 * push the text lower.
 */
const styles = StyleSheet.create({
  picture: { width: 280, height: 300, alignSelf: 'center', alignItems: 'center' },
  text: { marginTop: 225, fontSize: 20, fontWeight: 'bold', color: globalColors.mainColor },
  close: { position: 'absolute', top: 0, right: 0 },
  cross: { width: 28, height: 28 },
});
