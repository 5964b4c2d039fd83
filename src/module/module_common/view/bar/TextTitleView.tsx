/*
 * Draws a title in the middle of a row, between two thin fading lines.
 */
import { globalColors } from '@common/style/colors';
import { GradientView, StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';

/**
 * One pair of colours serves both lines: their angles are half a turn apart, so they mirror each
 * other around the title.
 */
const fading = ['rgba(0,0,0,0)', 'black'];

export const TextTitleView = ({ title }: { title: string }) => (
  <View style={styles.row}>
    <GradientView colors={fading} angle={90} style={styles.rule} />
    <Text style={styles.title}>{title}</Text>
    <GradientView colors={fading} angle={270} style={styles.rule} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  rule: { width: 80, height: 1 },
  title: { marginHorizontal: 12, fontSize: 16, color: globalColors.titleColor },
});
