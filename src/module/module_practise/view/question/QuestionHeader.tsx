/*
 * Draws the bar above a question, with the clock and the tools to remove, collect or report it, to
 * open the card and to hand in. Which tools appear depends on the kind of store and the type of
 * the run. Removing and collecting run through one shared Once with failures shown, while the card
 * and the report form open by setting the store's sheet.
 */
import { CommonApi } from '@common/api/CommonApi';
import { showFailure } from '@common/helper/failure/showFailure';
import { Once } from '@common/helper/send/Once';
import { timeMeter } from '@common/helper/value/format';
import { Button, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { PracticeType, SheetModalKey } from '../../enum/practise';
import { AnswerStore } from '../../run/AnswerStore';
import { BookStore } from '../../run/BookStore';
import type { AnyQuestionStore } from '../../run/createStore';
import { useQuestionStore } from './QuestionContext';

/**
 * Goes along both when a question is collected and when that is cancelled, so the two calls must
 * agree on it.
 */
const QUESTIONS = 3;

/**
 * Switches between collected and not. A question with a collect_id is cancelled and gets 0, which
 * counts as not collected; one without is added and gets what AddCollect returns, so the next
 * press cancels it.
 */
async function collect(store: AnyQuestionStore) {
  // Both ids are read before the first wait, since store.question may be another one afterwards.
  const { collect_id, question_id } = store.question;
  if (collect_id) await CommonApi.cancelCollect(collect_id, QUESTIONS);
  const collected = collect_id ? 0 : await CommonApi.AddCollect({ ques_id: question_id, type: QUESTIONS });
  // Another question may have come meanwhile.
  if (store.question.question_id === question_id) store.setCollectId(collected);
  // Goes by the id from before the press, so the message fits what was done even if another
  // question has come.
  showToast(collect_id ? '取消收藏' : '收藏成功');
}

/** What can be done with a question besides answering it, and the end of the run. */
export const QuestionHeader = observer(({ left }: { left?: ReactNode }) => {
  const store = useQuestionStore();
  const [sending] = useState(() => new Once());
  // Returns a handler for onPress rather than running anything itself. Errors of the action end in
  // showFailure, so the actions need no catch of their own.
  const send = (action: () => Promise<unknown>) => () => void sending.run(action).catch(showFailure);
  const { type } = store.run;
  // Homework and tests offer neither collecting nor reporting.
  const isMarked = type === PracticeType.HOMEWORK || type === PracticeType.TEST;
  // Undefined for other stores, which hides the tool. It is called apart from store.run, so
  // removeQuestion must not rely on "this".
  const remove = store instanceof BookStore ? store.run.removeQuestion : undefined;
  return (
    <View style={styles.bar}>
      {left}
      <View style={styles.time}>{store instanceof AnswerStore && <Time store={store} />}</View>
      {remove && (
        <Tool
          name="移除"
          image={globalImages.module_practise_icon_ques_remove}
          onPress={send(() => remove(store.question.question_id, false))}
        />
      )}
      {!isMarked && (
        <Tool
          name={store.question.collect_id ? '取消收藏' : '收藏'}
          image={
            store.question.collect_id
              ? globalImages.module_practise_icon_ques_collect_hover
              : globalImages.module_practise_icon_ques_collect
          }
          onPress={send(() => collect(store))}
        />
      )}
      <Tool
        name="答题卡"
        image={globalImages.module_practise_icon_ques_card}
        onPress={() => store.setSheet(SheetModalKey.CARD)}
      />
      {!isMarked && (
        <Tool
          name="纠错"
          image={globalImages.module_practise_icon_ques_wrong}
          onPress={() => store.setSheet(SheetModalKey.FEEDBACK)}
        />
      )}
      {store instanceof AnswerStore && (
        <Button
          type="primary"
          size="small"
          isBusy={store.isBusy}
          style={styles.submit}
          onPress={() => store.submitNotice()}
        >
          交卷
        </Button>
      )}
    </View>
  );
});

/** Draws again each second, and nothing else does. */
const Time = observer(({ store }: { store: AnswerStore }) => (
  <Text style={styles.timeText}>{timeMeter(store.clock?.time ?? 0)}</Text>
));

/**
 * The picture has no text, so the name is what a screen reader says for the tool.
 */
const Tool = ({ name, image, onPress }: { name: string; image: number; onPress(): void }) => (
  <Touchable accessibilityLabel={name} style={styles.tool} onPress={onPress}>
    <Picture source={image} style={styles.icon} />
  </Touchable>
);

/**
 * The time's box takes the free width even when it is empty, which keeps the tools at the right
 * edge. Digits of equal width stop the time from shifting as it counts.
 */
const styles = StyleSheet.create({
  bar: { height: 50, paddingHorizontal: 10, flexDirection: 'row', alignItems: 'center', backgroundColor: 'white' },
  time: { flex: 1, marginLeft: 5 },
  timeText: { fontSize: 15, fontVariant: ['tabular-nums'], color: globalColors.titleColor },
  tool: { width: 48, height: 44, justifyContent: 'center', alignItems: 'center' },
  icon: { width: 22, height: 22 },
  submit: { marginLeft: 5 },
});
