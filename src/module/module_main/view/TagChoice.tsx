/*
 * Draws one choice whose state belongs to the parent: `isChosen` sets the colours and the checked
 * state, and a press only calls `onPress`.
 */
import { StyleSheet, Text, Touchable } from '@common/ui';
import type { StyleProp, ViewStyle } from 'react-native';

interface TagChoiceProps {
  title: string;
  isChosen: boolean;
  /**
   * Applied last, so it wins over the base and chosen styles.
   */
  style: StyleProp<ViewStyle>;
  onPress(): void;
}

/** An exam goal, or a category of them, to choose or not. */
export const TagChoice = ({ title, isChosen, style, onPress }: TagChoiceProps) => (
  <Touchable
    accessibilityRole="checkbox"
    aria-checked={isChosen}
    style={[styles.choice, isChosen && styles.chosen, style]}
    onPress={onPress}
  >
    <Text style={[styles.title, isChosen && styles.chosenTitle]}>{title}</Text>
  </Touchable>
);

/**
 * The border exists in both states, in the background's colour until chosen, so choosing shifts
 * nothing.
 */
const styles = StyleSheet.create({
  choice: {
    marginTop: 10,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: '#FAFAFA',
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: '#FAFAFA',
  },
  chosen: { borderColor: globalColors.mainColor },
  title: { fontSize: 13, textAlign: 'center', color: globalColors.titleColor },
  chosenTitle: { color: globalColors.mainColor },
});
