import { Image, type ImageStyle, type StyleProp } from 'react-native';

export const Dashed = ({ style }: { style?: StyleProp<ImageStyle> }) => (
  <Image
    source={globalImages.module_common_dashed}
    resizeMode="stretch"
    style={[{ width: '100%', height: 3 }, style]}
  />
);
