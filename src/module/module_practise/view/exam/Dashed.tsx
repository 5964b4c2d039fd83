import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

export const Dashed = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  // Browsers and phones dash a whole border only.
  <View style={[{ height: 1, overflow: 'hidden' }, style]}>
    <View style={{ height: 2, borderWidth: 1, borderStyle: 'dashed', borderColor: '#ddd' }} />
  </View>
);
