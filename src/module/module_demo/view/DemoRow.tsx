import { StyleSheet, Text } from '@common/ui';
import { type StyleProp, View, type ViewStyle } from 'react-native';

/** The red box that every demo list has for its rows. */
export const DemoRow = ({ text, style }: { text: string | number; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.row, style]}>
    <Text>{text}</Text>
  </View>
);

const styles = StyleSheet.create({ row: { height: 100, marginTop: 10, backgroundColor: 'red' } });
