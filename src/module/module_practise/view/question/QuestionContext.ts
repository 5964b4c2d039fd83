import { createContext, useContext } from 'react';
import type { AnyQuestionStore } from '../../run/createStore';

export const QuestionContext = createContext<{ store?: AnyQuestionStore }>({});

/** The run that the view belongs to. */
export function useQuestionStore() {
  const { store } = useContext(QuestionContext);
  if (!store) throw new Error('There is no run around this view.');
  return store;
}
