import { YesOrNoEnum, YesOrNoExEnum } from '@common/enum/CommonEnums';
import { hasOneChoice, hasSeveralChoices } from '@feature/practise/run/questionKinds';
import type { ClockinBean, ClockinStep, ClockinStepEntry } from '../bean/ClockinBean';
import { ClockinActivityItemTypeEnum } from '../enum/ClockinEnums';

/** The answer as the questions' own pages know it; a text of the user's stays as it is. */
function readAnswer(entry: ClockinStepEntry) {
  const { answer } = entry;
  if (hasOneChoice(entry)) return Number(answer) || 0;
  if (!hasSeveralChoices(entry)) return answer;
  return String(answer ?? '')
    .split(',')
    .map(Number)
    .filter(Boolean);
}

function readStep(step: ClockinStep): ClockinStep {
  const isQuestion = step.type === ClockinActivityItemTypeEnum.Question;
  const isDone = step.item_detail.every(({ is_question }) => is_question !== YesOrNoExEnum.NO);
  return {
    ...step,
    is_question: isDone,
    is_right: isQuestion ? step.item_detail.every(({ status }) => status === YesOrNoEnum.YES) : isDone,
    item_detail: step.item_detail.map((entry) => ({
      ...entry,
      is_right: entry.status,
      ...(isQuestion && { user_answer: readAnswer(entry) }),
    })),
  };
}

/** A challenge with what the user has done of it. */
export function withProgress(challenge: ClockinBean): ClockinBean {
  const rabbit_activity = challenge.rabbit_activity.map(readStep);
  const completeCount = rabbit_activity.filter(({ is_question }) => is_question).length;
  return { ...challenge, rabbit_activity, completeCount };
}
