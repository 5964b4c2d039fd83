/*
 * Draws a dashed picture stretched to the full width and 3 high, unless style overrides it.
 */
import { Picture } from '@common/ui';
import type { ImageStyle, StyleProp } from 'react-native';

export const Dashed = ({ style }: { style?: StyleProp<ImageStyle> }) => (
  <Picture
    source={globalImages.module_common_dashed}
    resizeMode="stretch"
    style={[{ width: '100%', height: 3 }, style]}
  />
);
