/*
 * Chooses the inputs that fit the kind of the current question and hands what is tapped to the
 * question store. Choices and the confirm button are wired here, while the written inputs talk to
 * the store themselves. Once the analysis is shown the written inputs go away, except that blanks
 * stay in a run of the review family.
 */
import { Button, StyleSheet } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { useContext } from 'react';
import { QuestionTypeKey } from '../../enum/practise';
import { hasOneChoice, hasSeveralChoices } from '../../run/questionKinds';
import { QuestionContext, useQuestionStore } from '../question/QuestionContext';
import { FillBlankQues } from './FillBlankQues';
import { OptionLines } from './OptionLines';
import { ShortQues } from './ShortQues';

/** Where the question is answered. */
export const AnswerInputs = observer(() => {
  const store = useQuestionStore();
  const { run, question, showsAnalysis, canConfirm } = store;
  const place = useContext(QuestionContext);
  // The flag is set before the store acts, so whatever the action sets off already finds it.
  // Toggling one of several choices does not pass through here.
  const answer = (give: () => unknown) => {
    place.losesFocus = true;
    give();
  };
  return (
    <>
      {hasOneChoice(question) && <OptionLines isRound onPress={(id) => answer(() => store.choose(id))} />}
      {hasSeveralChoices(question) && <OptionLines onPress={(id) => store.toggle(id)} />}
      {/* The analysis shows what was written. */}
      {question.ques_type === QuestionTypeKey.BRIEFANSWER && !showsAnalysis && <ShortQues />}
      {question.ques_type === QuestionTypeKey.FILLBLANK && (!showsAnalysis || run.family === 'review') && (
        <FillBlankQues />
      )}
      {canConfirm && (
        <Button
          type="primary"
          isBusy={store.isBusy}
          style={styles.confirm}
          onPress={() => answer(() => store.confirm())}
        >
          确认
        </Button>
      )}
    </>
  );
});

const styles = StyleSheet.create({ confirm: { marginVertical: 15 } });
