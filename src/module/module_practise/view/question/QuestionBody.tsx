import { RichText } from '@common/ui';
import { announce, readFrom } from '@common/ui/screenReader';
import { observer } from 'mobx-react-lite';
import { useContext, useLayoutEffect, useMemo, useRef } from 'react';
import type { View } from 'react-native';
import type { CardEntry } from '../../bean/Card';
import type { SingleStore } from '../../run/SingleStore';
import { AnswerInputs } from '../answer/AnswerInputs';
import { QuestionAnalysis, verdictOf } from './QuestionAnalysis';
import { QuestionContext, useQuestionStore } from './QuestionContext';
import { QuestionStem } from './QuestionStem';

/** What is asked, and what is answered. */
export const QuestionBody = observer(() => {
  const store = useQuestionStore();
  const { showsAnalysis, entry } = store;
  const place = useContext(QuestionContext);
  const analysis = useRef<View>(null);
  /** The question that was last seen without its analysis. */
  const open = useRef<CardEntry>(undefined);
  // Whoever has just answered hears whether that was right.
  useLayoutEffect(() => {
    if (showsAnalysis && open.current === entry) {
      if (place.losesFocus && analysis.current) readFrom(analysis.current);
      else announce(verdictOf(store));
    }
    open.current = showsAnalysis ? undefined : entry;
  }, [showsAnalysis, entry, place, store]);
  return (
    <>
      <QuestionStem />
      <AnswerInputs />
      {showsAnalysis && <QuestionAnalysis start={analysis} />}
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
