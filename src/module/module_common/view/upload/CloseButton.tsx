/*
 * Draws a cross that can be pressed, pinned to the top right corner of its parent.
 */
import { globalImages } from '@common/res/globalImages';
import { adapterSize, StyleSheet } from '@common/style/ScaledStyleSheet';
import { Picture, Touchable } from '@common/ui';

interface CloseButtonProps {
  label: string;
  /**
   * Before scaling: `adapterSize` is applied on each render, as this size comes from outside the
   * style sheet.
   */
  size: number;
  onPress(): void;
}

/** The cross in the corner of a tile. */
export const CloseButton = ({ label, size, onPress }: CloseButtonProps) => (
  <Touchable accessibilityLabel={label} style={styles.corner} onPress={onPress}>
    <Picture
      source={globalImages.module_common_ic_img_close}
      style={{ width: adapterSize(size), height: adapterSize(size) }}
    />
  </Touchable>
);

const styles = StyleSheet.create({ corner: { position: 'absolute', top: 0, right: 0 } });
