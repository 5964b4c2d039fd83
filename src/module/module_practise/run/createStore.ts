/*
 * Picks the store by the run's `family`, which also narrows the run to what that constructor
 * takes. `AnyQuestionStore` follows the switch's return type by itself.
 */
import { AnswerStore } from './AnswerStore';
import { BookStore } from './BookStore';
import { ReviewStore } from './ReviewStore';
import type { Run } from './Run';
import type { SingleStore } from './SingleStore';

export function createStore(run: Run) {
  switch (run.family) {
    case 'answer':
      return new AnswerStore(run);
    case 'review':
      return new ReviewStore(run);
    case 'book':
      return new BookStore(run);
  }
}

export type AnyQuestionStore = ReturnType<typeof createStore> | SingleStore;
