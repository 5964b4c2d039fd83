import { StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';

interface CircleProps {
  text: number;
  /** Fills it; a ring without one. */
  color?: string;
}

/** A question's number on a card. */
export const Circle = ({ text, color }: CircleProps) => (
  <View style={[styles.circle, color !== undefined && { borderColor: color, backgroundColor: color }]}>
    <Text style={[styles.text, color !== undefined && styles.filled]}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  circle: {
    width: 40,
    height: 40,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: '#ccc',
    justifyContent: 'center',
    alignItems: 'center',
  },
  text: { fontSize: 15, color: globalColors.contentColor },
  filled: { color: 'white' },
});
