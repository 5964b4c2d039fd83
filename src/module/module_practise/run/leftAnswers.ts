import { answerKeeper } from './AnswerKeeper';

/** For the start alone: an `import()` brings nothing of what several features import, as the file beside this one. */
export const sendLeftAnswers = () => answerKeeper.load();
