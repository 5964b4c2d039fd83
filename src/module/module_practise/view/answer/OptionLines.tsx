import { RichText, StyleSheet, Text, Touchable } from '@common/ui';
import { spokenText } from '@common/ui/web/spokenText';
import { observer } from 'mobx-react-lite';
import { memo } from 'react';
import { View } from 'react-native';
import type { QuesOption } from '../../bean/QuestionBean';
import { letterOf, optionsOf } from '../../run/questionKinds';
import { useQuestionStore } from '../question/QuestionContext';

interface OptionLinesProps {
  /** Only one can be chosen. */
  isRound?: boolean;
  onPress(id: number): void;
}

/** The choices of a question. */
export const OptionLines = observer(({ isRound = false, onPress }: OptionLinesProps) => {
  const { question, answer, isLocked } = useQuestionStore();
  return (
    <View role={isRound ? 'radiogroup' : undefined}>
      {optionsOf(question).map(({ id, content }) => (
        <Option
          key={id}
          id={id}
          content={content}
          isRound={isRound}
          isChosen={answer.ids.includes(id)}
          isLocked={isLocked}
          onPress={onPress}
        />
      ))}
    </View>
  );
});

interface OptionProps extends Required<OptionLinesProps>, QuesOption {
  isChosen: boolean;
  isLocked: boolean;
}

/** Draws again only when it is chosen or left: a tap shows at once on a slow phone too. */
const Option = memo(({ id, content, isRound, isChosen, isLocked, onPress }: OptionProps) => (
  <Touchable
    // What needs a browser to be drawn has no name of its own.
    accessibilityLabel={`${letterOf(id)} ${spokenText(content) || '图文'}`}
    accessibilityRole={isRound ? 'radio' : 'checkbox'}
    aria-checked={isChosen}
    clickEnable={!isLocked}
    style={styles.line}
    onPress={() => onPress(id)}
  >
    <View style={[styles.badge, isRound && styles.round, isChosen && styles.chosen]}>
      <Text style={[styles.letter, isChosen && styles.chosenLetter]}>{letterOf(id)}</Text>
    </View>
    <View style={styles.content}>
      {/* Alone, a text has more room above than below. */}
      <RichText imgIsNotFloat nodes={content.includes('<p') ? content : `<p>${content}</p>`} />
    </View>
  </Touchable>
));

const styles = StyleSheet.create({
  line: { minHeight: 48, flexDirection: 'row', alignItems: 'center' },
  badge: {
    width: 28,
    height: 28,
    marginRight: 12,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: '#d0d0d0',
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: 'white',
  },
  round: { borderRadius: 14 },
  chosen: { borderColor: globalColors.mainColor, backgroundColor: globalColors.mainColor },
  letter: { fontSize: 14, color: globalColors.contentColor },
  chosenLetter: { color: 'white' },
  content: { flex: 1 },
});
