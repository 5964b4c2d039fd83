import { answerKeeper } from './AnswerKeeper';

/**
 * The start of the app loads this file by `import()`. It cannot load `AnswerKeeper` so: several features share that, and in a
 * built app an `import()` of such a file brings nothing.
 */
export const sendUnsentAnswers = () => answerKeeper.sendUnsent();
