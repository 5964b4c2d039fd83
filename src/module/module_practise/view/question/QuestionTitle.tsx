/*
 * Draws the bar above a question: the card's title, a mark button while answering, the question's
 * place among all, and a stamp for how it was judged. The parts take their state from the question
 * store, and the observers draw again when what they read from it changes. The place also steers
 * the screen reader, by comparing the current entry with the last one it dealt with after each
 * render. The mark button sends its request first and changes the entry only once that has
 * succeeded.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { Once } from '@common/helper/send/Once';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { announce, readFrom } from '@common/ui/screenReader';
import { spokenText } from '@common/ui/web/spokenText';
import { observer } from 'mobx-react-lite';
import { useContext, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { PractiseApi } from '../../api/PractiseApi';
import type { Card, CardEntry } from '../../bean/Card';
import { ANSWERSTATUS, HWSTATUS, PracticeType, SheetModalKey } from '../../enum/practise';
import { AnswerStore } from '../../run/AnswerStore';
import { kindOf } from '../../run/questionKinds';
import { QuestionContext, useQuestionStore } from './QuestionContext';

/**
 * Picks the picture for a judged question, or undefined for no stamp. The order matters: an
 * unanswered question gets its stamp even in expired homework, because that case is settled before
 * the deadline is looked at.
 */
function stampOf(status: number, { hw_status }: Card, type: PracticeType) {
  if (status === ANSWERSTATUS.NODONE) return globalImages.module_practise_icon_ques_user_no_done;
  const isHomework = type === PracticeType.HOMEWORK;
  // Nobody judges what was not handed in.
  if (isHomework && hw_status === HWSTATUS.EXPIRED) return undefined;
  // Applies to homework alone. In other runs the same status falls through to the lookup below,
  // which knows only right and wrong and so gives undefined.
  if (isHomework && status === ANSWERSTATUS.NOSUPORT) return globalImages.module_homework_icon_ques_user_no_read;
  return {
    [ANSWERSTATUS.RIGHT]: globalImages.module_practise_icon_ques_user_right,
    [ANSWERSTATUS.ERROR]: globalImages.module_practise_icon_ques_user_error,
  }[status];
}

/** Which question this is, of how many. */
export const QuestionTitle = observer(() => {
  const store = useQuestionStore();
  const { card, run, entry, showsAnalysis } = store;
  // A review always counts as judged, a book only once the question has an answer, and a run being
  // answered never does. The stamp also waits for showsAnalysis, so it can't give the result away
  // early.
  const isJudged = run.family === 'review' || (run.family === 'book' && entry.status !== ANSWERSTATUS.NODONE);
  const stamp = isJudged && showsAnalysis ? stampOf(entry.status, card, run.type) : undefined;
  return (
    <View style={styles.bar}>
      <Text numberOfLines={1} style={styles.title}>
        {card.title}
      </Text>
      {store instanceof AnswerStore && store.run.type !== PracticeType.HOMEWORK && <Mark store={store} />}
      <Count />
      {stamp !== undefined && <Picture source={stamp} style={styles.stamp} />}
    </View>
  );
});

/** From here a screen reader goes on with a question that has come, or is uncovered again. */
const Count = observer(() => {
  const { card, entry, question, sheet, moving } = useQuestionStore();
  const place = useContext(QuestionContext);
  const view = useRef<View>(null);
  // Starts with the current entry, so the question that is there on mounting is neither announced
  // nor given the focus. Undefined means that the reader has to be led back here.
  const heard = useRef<CardEntry | undefined>(entry);
  const isCovered = sheet !== SheetModalKey.CLOSE;
  // The card gives way at once, and its question comes a moment later.
  const isLeaving = moving.isRunning;
  const name = `第${entry.sort}题`;
  // Before another press can meet an answer that nobody has heard.
  useLayoutEffect(() => {
    // Forgetting the entry while a sheet covers the page makes the same question count as new when
    // the sheet closes. The effect has no dependency list, so it looks again after every render,
    // including the one that follows the end of a move.
    if (isCovered) heard.current = undefined;
    else if (heard.current !== entry && !isLeaving) {
      // Reading starts from this view if the place loses the focus or a sheet has just closed.
      // Otherwise the focus stays where it is, and only the number and kind are announced, such as
      // 第3题 and the label of its kind.
      if (view.current && (place.losesFocus || !heard.current)) readFrom(view.current);
      else announce(`${name} ${kindOf(question).label}`);
      // Set only after the question was dealt with. While the card is still moving this is
      // skipped, so the later render still finds a difference and speaks then.
      heard.current = entry;
    }
  });
  return (
    <View ref={view} accessible role="group" tabIndex={-1} aria-label={`${name} ${spokenText(question.ques_stem)}`}>
      <Text style={styles.count}>
        <Text style={styles.sort}>{entry.sort}</Text>
        {`/${card.entries.length}`}
      </Text>
    </View>
  );
});

/** Marks a question to come back to. */
const Mark = observer(({ store }: { store: AnswerStore }) => {
  // Kept in state so that every render uses the same Once; one made during each render would know
  // nothing of a request begun before.
  const [sending] = useState(() => new Once());
  const { entry, question, run } = store;
  const isMarked = entry.is_sign === 1;
  const mark = async () => {
    // 1 stands for marked and 2 for taking the mark off. An entry with 1 sends 2, and an entry
    // with any other value sends 1.
    const is_sign = isMarked ? 2 : 1;
    await PractiseApi.quesSign({ report_id: run.report_id, question_id: question.question_id, is_sign });
    // Reached only if the request succeeded; a failure goes to showFailure and leaves the icon as
    // it was. The entry was taken before the wait, so the mark lands on the right question even if
    // the user has moved on.
    entry.is_sign = is_sign;
  };
  return (
    <Touchable
      accessibilityLabel="标记"
      aria-selected={isMarked}
      hitSlop={10}
      style={styles.mark}
      onPress={() => void sending.run(mark).catch(showFailure)}
    >
      <Picture
        source={
          isMarked ? globalImages.module_practise_icon_ques_tag_hover : globalImages.module_practise_icon_ques_tag
        }
        style={styles.markIcon}
      />
    </Touchable>
  );
});

const styles = StyleSheet.create({
  bar: {
    height: 44,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: 0.5,
    borderColor: globalColors.splitLine,
    backgroundColor: 'white',
  },
  title: { flex: 1, fontSize: 14, fontWeight: 'bold', color: globalColors.titleColor },
  mark: { marginHorizontal: 10 },
  markIcon: { width: 18, height: 18 },
  count: { fontSize: 14, color: globalColors.supportColor },
  sort: { fontSize: 18, color: globalColors.mainColor },
  stamp: { position: 'absolute', top: 48, right: 15, width: 44, height: 44, zIndex: 1 },
});
