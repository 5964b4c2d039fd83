/*
 * Draws a round cross in the top right corner of whatever box holds it; pressing it takes the
 * global router one page back.
 */
import { Picture, StyleSheet, Touchable } from '@common/ui';

export const CloseButton = () => (
  <Touchable accessibilityLabel="关闭" hitSlop={11} style={styles.place} onPress={() => globalRouter.goBack()}>
    <Picture source={globalImages.module_study_study_close} style={styles.cross} />
  </Touchable>
);

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 10, right: 10, borderRadius: 11, backgroundColor: 'rgba(255,255,255,0.7)' },
  cross: { width: 22, height: 22 },
});
