/*
 * Shows a large spinner in the middle of the space it is given; the caller's `style` comes last
 * and so overrides the filling and centring.
 */
import { globalColors } from '@common/style/colors';
import { StyleSheet } from '@common/ui';
import { ActivityIndicator, type StyleProp, View, type ViewStyle } from 'react-native';

export const LoadingView = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.page, style]}>
    <ActivityIndicator size="large" color={globalColors.mainColor} accessibilityLabel="加载中" />
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center', alignItems: 'center' } });
