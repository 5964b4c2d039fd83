import { TaskStartManager, TaskTypeEnum } from '@common/app/TaskStartManager';
import { practiseTexts } from './res/texts';
import { answerKeeper } from './run/AnswerKeeper';

export function PractiseModuleIndex() {
  addTranslations(practiseTexts);
  // Answers that the school did not get before the app was closed.
  TaskStartManager.getInstance().addTask(() => answerKeeper.start(), TaskTypeEnum.LAST);
}
