import { globalColors } from '@common/style/colors';
import { StyleSheet } from '@common/ui';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface LineProps {
  style?: StyleProp<ViewStyle>;
}

export const SplitLine = ({ style }: LineProps) => <View style={[line, style]} />;

/** Along the bottom edge of its parent. */
export const SplitLinePosition = ({ style }: LineProps) => <SplitLine style={[styles.bottom, style]} />;

interface DoubleLineProps {
  /** Its width is the indent. */
  leftStyle?: StyleProp<ViewStyle>;
  rightStyle?: StyleProp<ViewStyle>;
}

/** Indented from the left. */
export const SplitDoubleLine = ({ leftStyle, rightStyle }: DoubleLineProps) => (
  <View style={styles.row}>
    <View style={leftStyle} />
    <SplitLine style={[styles.rest, rightStyle]} />
  </View>
);

/** Scaled, it would be a whole point high. */
const line = { height: 0.5, backgroundColor: globalColors.splitLine };

const styles = StyleSheet.create({
  bottom: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  row: { flexDirection: 'row' },
  rest: { flex: 1 },
});
