import { RichText } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import type { SingleStore } from '../../run/SingleStore';
import { AnswerInputs } from '../answer/AnswerInputs';
import { QuestionAnalysis } from './QuestionAnalysis';
import { QuestionContext, useQuestionStore } from './QuestionContext';
import { QuestionStem } from './QuestionStem';

/** What is asked, and what is answered. */
export const QuestionBody = observer(() => {
  const { showsAnalysis } = useQuestionStore();
  return (
    <>
      <QuestionStem />
      <AnswerInputs />
      {showsAnalysis && <QuestionAnalysis />}
    </>
  );
});

/** A question at its whole height, for pages that ask several. */
export function SingleQuestion({ store }: { store: SingleStore }) {
  const context = useMemo(() => ({ store }), [store]);
  return (
    <QuestionContext value={context}>
      <RichText imgIsNeedPreview nodes={store.question.parent_ques_stem} />
      <QuestionBody />
    </QuestionContext>
  );
}
