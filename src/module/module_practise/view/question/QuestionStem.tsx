/*
 * Shows a question's kind, its score where it has one, and its text as rich text, all read from
 * the surrounding question store, so a parent passes nothing in.
 */
import { RichText, StyleSheet, Text } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { PracticeType } from '../../enum/practise';
import { kindOf } from '../../run/questionKinds';
import { useQuestionStore } from './QuestionContext';

export const QuestionStem = observer(() => {
  const { question, card, run } = useQuestionStore();
  const isPaper = run.type === PracticeType.PAPER || run.type === PracticeType.TEST;
  // Outside papers and tests, a card without scores yields 0 here, and a score of 0 is not drawn.
  // The check goes through Number, so a score that comes as '0.0' is hidden as well, while '2.5'
  // shows as （2.5分）.
  const ownScore = card.hasScores ? question.ques_score : 0;
  const score = isPaper ? question.score : ownScore;
  return (
    <View style={styles.stem}>
      <View style={globalStyles.rowItemCenter}>
        <Text style={styles.kind}>{kindOf(question).label}</Text>
        {Number(score) !== 0 && <Text style={styles.score}>{`（${score}分）`}</Text>}
      </View>
      <RichText imgIsNeedPreview imgIsNotFloat nodes={question.ques_stem} />
    </View>
  );
});

const styles = StyleSheet.create({
  stem: { marginBottom: 4 },
  kind: {
    paddingHorizontal: 7,
    paddingVertical: 2,
    borderRadius: 4,
    fontSize: 11,
    color: 'white',
    backgroundColor: globalColors.mainColor,
    overflow: 'hidden',
  },
  score: { fontSize: 13, color: globalColors.contentColor },
});
