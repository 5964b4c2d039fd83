/*
 * Draws one numbered circle of an answer card, filled with the result's colour or left as an
 * outline. It becomes a button when onPress is given and a plain labelled image when not.
 */
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { View } from 'react-native';
import type { Result } from './cardColors';

interface CircleProps {
  number: number;
  /**
   * A pair of a word and a colour. An undefined colour leaves the grey outline and the dark
   * number; any other fills the circle and turns the number white.
   */
  result: Result;
  /** The student wants to come back to it. */
  isMarked?: boolean;
  onPress?(): void;
}

/** A question on a card. Its colour tells how it stands, and its name those who do not see that. */
export function Circle({ number, result: [word, color], isMarked, onPress }: CircleProps) {
  // Question 3 with the word 未作答 and a mark is read as 第3题 未作答 已标记.
  const name = `第${number}题 ${word}${isMarked ? ' 已标记' : ''}`;
  const circle = (
    <>
      <View style={[styles.circle, color !== undefined && { borderColor: color, backgroundColor: color }]}>
        <Text style={[styles.text, color !== undefined && styles.filled]}>{number}</Text>
      </View>
      {isMarked && <Picture source={globalImages.module_practise_icon_ques_answer_remark} style={styles.mark} />}
    </>
  );
  if (onPress)
    return (
      <Touchable accessibilityLabel={name} style={styles.place} onPress={onPress}>
        {circle}
      </Touchable>
    );
  // With accessible set, the view is a single item for screen readers, so they read the name and
  // not the bare number inside.
  return (
    <View accessible role="img" aria-label={name} style={styles.place}>
      {circle}
    </View>
  );
}

/**
 * Places of 20% make five circles to a row.
 */
const styles = StyleSheet.create({
  place: { width: '20%', paddingVertical: 8, alignItems: 'center' },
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
  mark: { position: 'absolute', top: 4, right: '20%', width: 14, height: 14 },
});
