/*
 * Registers what the study pages rely on before one opens: their texts, the start of the progress
 * uploader, and the keeping of a course just paid for until it is taken.
 */
import { TaskStartManager, TaskTypeEnum } from '@common/app/TaskStartManager';
import { EventListenerHelper } from '@common/event/EventListenerHelper';
import { UPDATE_COURSE__PAY_SUCCESS } from '@common/event/eventNames';
import { onNewUser } from '@common/ground/ground';
import { StudyProgressUploader } from '@common/view/player/StudyProgressUploader';
import { studyTexts } from './res/texts';
import { paidCourse } from './store/paidCourse';

export function StudyModuleIndex() {
  addTranslations(studyTexts);
  TaskStartManager.getInstance().addTask(() => StudyProgressUploader.start(), TaskTypeEnum.LAST);
  // The result of `take` is dropped, so a new user is not shown what the one before had paid for.
  onNewUser(() => paidCourse.take());
  // The page that shows it may still be on its way.
  EventListenerHelper.addEventListener(UPDATE_COURSE__PAY_SUCCESS, paidCourse.keep);
}
