import { globalStyles } from '@common/style/globalStyles';
import { StyleSheet } from '@common/style/ScaledStyleSheet';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Text } from '../Text';
import { paragraphsOf } from './paragraphs';

interface FragmentTextProps {
  html: string;
  /** It only keeps the place of what is about to come. */
  isUnseen?: boolean;
  style?: StyleProp<ViewStyle>;
  onHeight?(height: number): void;
}

/** A fragment without anything but its text, in the place that a browser would give it. */
export const FragmentText = ({ html, isUnseen, style, onHeight }: FragmentTextProps) => (
  <View
    style={[html.includes('<') ? styles.paragraphs : styles.line, style, isUnseen && styles.unseen]}
    onLayout={onHeight && (({ nativeEvent }) => onHeight(nativeEvent.layout.height))}
  >
    {paragraphsOf(html).map((text, index) => (
      <Text key={index} style={[styles.text, globalStyles.wordBreak]}>
        {text}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  paragraphs: { paddingVertical: 14, gap: 14 },
  // A single line stands a little lower than the first of several.
  line: { minHeight: 30, justifyContent: 'flex-end' },
  unseen: { opacity: 0 },
  text: { fontSize: 14, lineHeight: 20, color: 'rgb(26,26,26)' },
});
