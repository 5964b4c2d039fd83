import { createContext, useContext } from 'react';
import type { AnyQuestionStore } from '../../run/createStore';

interface Place {
  store?: AnyQuestionStore;
  /** What was pressed last goes away. Whoever works by ear or by keys is then led to what comes: a question, or its analysis. */
  losesFocus?: boolean;
}

export const QuestionContext = createContext<Place>({});

/** The run that the view belongs to. */
export function useQuestionStore() {
  const { store } = useContext(QuestionContext);
  if (!store) throw new Error('There is no run around this view.');
  return store;
}
