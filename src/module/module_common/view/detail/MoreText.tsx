/*
 * Shows a text cut to two lines, with a button to open and close it if there is more. An
 * invisible, uncut copy is laid out at the same width; its height decides whether the button
 * appears.
 */
import { StyleSheet, Text } from '@common/ui';
import { useState } from 'react';
import { View } from 'react-native';

/**
 * Both the line height of the text and the measure for its length, so the two must stay equal. Two
 * lines make 38 and three make 57; the limit of 2.5 lines, 47.5, lies between them and tolerates
 * rounding.
 */
const LINE = 19;

/** Two lines of a longer text, and the rest on demand. */
export function MoreText({ text }: { text: string }) {
  const [isOpen, setOpen] = useState(false);
  const [isLong, setLong] = useState(false);
  return (
    <View style={styles.box}>
      {/* Nobody sees it: it tells how high the whole text is. */}
      <Text
        aria-hidden
        style={[styles.text, styles.measure]}
        onLayout={({ nativeEvent }) => setLong(nativeEvent.layout.height > adapterSize(LINE) * 2.5)}
      >
        {text}
      </Text>
      <Text numberOfLines={isOpen ? undefined : 2} style={styles.text}>
        {text}
      </Text>
      {isLong && (
        <Text accessibilityRole="button" style={styles.more} onPress={() => setOpen(!isOpen)}>
          {isOpen ? '收起' : '更多'}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginTop: 10 },
  text: { fontSize: 13, lineHeight: LINE, color: globalColors.contentColor },
  measure: { position: 'absolute', left: 0, right: 0, opacity: 0 },
  more: { alignSelf: 'flex-end', paddingVertical: 4, fontSize: 13, color: globalColors.mainColor },
});
