import { TaskStartManager, TaskTypeEnum } from '@common/app/TaskStartManager';
import { StorageHelper } from '@common/storage/StorageHelper';
import { StorageKeyConstant } from '@common/storage/StorageKeyConstant';
import { practiseTexts } from './res/texts';

/** What the school did not get before the app was closed. Without any of it, the code comes with the first run. */
async function findLeftAnswers() {
  const left = await StorageHelper.get<object>(StorageKeyConstant.UNSENT_ANSWERS);
  if (Object.keys(left ?? {}).length > 0) await (await import('./run/leftAnswers')).sendLeftAnswers();
}

export function PractiseModuleIndex() {
  addTranslations(practiseTexts);
  TaskStartManager.getInstance().addTask(findLeftAnswers, TaskTypeEnum.LAST);
}
