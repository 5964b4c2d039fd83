import { TaskStartManager, TaskTypeEnum } from '@common/app/TaskStartManager';
import { StorageHelper } from '@common/storage/StorageHelper';
import { StorageKeyConstant } from '@common/storage/StorageKeyConstant';
import { practiseTexts } from './res/texts';

/** Sends what was still on the device when the app was closed. Without any, the code for it comes with the first run. */
async function sendUnsent() {
  const unsent = await StorageHelper.get<object>(StorageKeyConstant.UNSENT_ANSWERS);
  if (Object.keys(unsent ?? {}).length > 0) await (await import('./run/sendUnsentAnswers')).sendUnsentAnswers();
}

export function PractiseModuleIndex() {
  addTranslations(practiseTexts);
  TaskStartManager.getInstance().addTask(sendUnsent, TaskTypeEnum.LAST);
}
