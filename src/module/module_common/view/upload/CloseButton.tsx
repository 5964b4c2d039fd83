import { globalImages } from '@common/res/globalImages';
import { adapterSize, StyleSheet } from '@common/style/ScaledStyleSheet';
import { Touchable } from '@common/ui';
import { Image } from 'react-native';

interface CloseButtonProps {
  label: string;
  size: number;
  onPress(): void;
}

/** The cross in the corner of a tile. */
export const CloseButton = ({ label, size, onPress }: CloseButtonProps) => (
  <Touchable accessibilityLabel={label} style={styles.corner} onPress={onPress}>
    <Image
      source={globalImages.module_common_ic_img_close}
      style={{ width: adapterSize(size), height: adapterSize(size) }}
    />
  </Touchable>
);

const styles = StyleSheet.create({ corner: { position: 'absolute', top: 0, right: 0 } });
