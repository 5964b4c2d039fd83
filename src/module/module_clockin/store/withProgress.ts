/*
 * Turns a challenge as it was sent into one that tells the user's progress. Each raw step is
 * mapped together with its entries, gets its flags from what those entries say, and only then are
 * the finished steps counted.
 */
import { YesOrNoEnum, YesOrNoExEnum } from '@common/enum/CommonEnums';
import { mapRecord, mapRecords } from '@common/helper/load/mapRecord';
import { hasOneChoice, hasSeveralChoices } from '@feature/practise/run/questionKinds';
import { type ClockinBean, ClockinStep, ClockinStepEntry } from '../bean/ClockinBean';
import { ClockinActivityItemTypeEnum } from '../enum/ClockinEnums';

/** The answer as the questions' own pages know it; a text of the user's stays as it is. */
function readAnswer({ ques_type, answer }: ClockinStepEntry) {
  if (hasOneChoice({ ques_type })) return Number(answer);
  // `'3,5'` becomes `[3, 5]`. An empty answer splits into one empty part, which turns into 0 and
  // is filtered out, so nothing counts as chosen.
  return hasSeveralChoices({ ques_type }) ? answer.split(',').map(Number).filter(Boolean) : answer;
}

function readStep(sent: unknown): ClockinStep {
  const step = mapRecord(ClockinStep, sent);
  const entries = mapRecords(ClockinStepEntry, step.item_detail);
  const isQuestion = step.type === ClockinActivityItemTypeEnum.Question;
  // One entry marked `NO` keeps the whole step open; a step without entries counts as done.
  const isDone = entries.every(({ is_question }) => is_question !== YesOrNoExEnum.NO);
  // The derived flags must follow the spreads, or the values that were sent would win over them.
  return {
    ...step,
    is_question: isDone,
    is_right: isQuestion ? entries.every(({ status }) => status === YesOrNoEnum.YES) : isDone,
    item_detail: entries.map((entry) => ({
      ...entry,
      is_right: entry.status,
      ...(isQuestion && { user_answer: readAnswer(entry) }),
    })),
  };
}

/** A challenge with what the user has done of it. */
export function withProgress(
  challenge: Omit<ClockinBean, 'rabbit_activity'> & { rabbit_activity: object[] },
): ClockinBean {
  const rabbit_activity = challenge.rabbit_activity.map(readStep);
  const completeCount = rabbit_activity.filter(({ is_question }) => is_question).length;
  return { ...challenge, rabbit_activity, completeCount };
}
