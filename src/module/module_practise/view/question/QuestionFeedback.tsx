/*
 * Draws the form in which a user picks what is wrong with a question, describes it and sends it.
 * Kinds and text live in a draft kept under the question's id, so closing the form loses nothing.
 * Sending checks the draft, posts it, and only after success drops it and closes the sheet.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { dropDraft, useDraft } from '@common/helper/keep/drafts';
import { Once } from '@common/helper/send/Once';
import { Button, Picture, StyleSheet, Text, TextArea, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { PractiseApi } from '../../api/PractiseApi';
import {
  CorrectErrorTypeContent,
  QuestionTypeKey,
  SheetModalKey,
  CorrectErrorType as Wrong,
} from '../../enum/practise';
import { useQuestionStore } from './QuestionContext';

/** Tells the school that something is wrong with the question. */
export const QuestionFeedback = observer(() => {
  const store = useQuestionStore();
  const { question_id } = store.question;
  // The id is part of the key, so each question has a draft of its own: question 11 keeps it under
  // "question 11".
  const subject = `question ${question_id}`;
  const [draft, setDraft] = useDraft(subject, { types: [] as Wrong[], text: '' });
  const { types, text } = draft;
  // Made once by the initializer and kept over redraws, so the button's busy state and the run
  // belong to the same object.
  const [sending] = useState(() => new Once());
  const close = () => store.setSheet(SheetModalKey.CLOSE);
  // A brief answer has no options to be wrong, so with results hidden it offers the stem alone.
  // Other questions offer all four kinds once results show.
  const offered = [
    Wrong.QUESSTEM,
    ...(store.question.ques_type === QuestionTypeKey.BRIEFANSWER ? [] : [Wrong.OPTIONS]),
    // While it is answered, nobody has seen these yet.
    ...(store.showsResults ? [Wrong.ANSWER, Wrong.PARSING] : []),
  ];
  // Builds a new list and leaves the old one as it was. Kinds stand in the order they were picked:
  // taking the first of two away and choosing it again puts it last.
  const toggle = (type: Wrong) =>
    setDraft({ ...draft, types: types.includes(type) ? types.filter((other) => other !== type) : [...types, type] });
  const send = async () => {
    // With both parts missing, only the kind is asked for first. These returns end the run without
    // a failure, and the sheet stays open.
    if (types.length === 0) return showToast('请选择错误类型');
    if (!text) return showToast('请完善错误描述');
    // The kinds go out as one string, parted by commas. If the request fails, the lines below are
    // skipped: the draft and the sheet stay, and showFailure gets the error.
    await PractiseApi.quesFeedBack({ ques_id: question_id, error_type: types.join(','), error_description: text });
    // Must come after the request, or a failed report would have to be written anew.
    dropDraft(subject, draft);
    showToast('提交成功');
    close();
  };
  return (
    <>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Text accessibilityRole="header" style={styles.heading}>
          错误类型
        </Text>
        {offered.map((type) => {
          const isChosen = types.includes(type);
          return (
            <Touchable
              key={type}
              accessibilityRole="checkbox"
              aria-checked={isChosen}
              style={styles.type}
              onPress={() => toggle(type)}
            >
              <Text style={styles.text}>{CorrectErrorTypeContent[type]}</Text>
              <Picture
                source={isChosen ? globalImages.module_practise_check : globalImages.module_practise_un_check}
                style={styles.tick}
              />
            </Touchable>
          );
        })}
        <Text accessibilityRole="header" style={styles.heading}>
          错误描述
        </Text>
        <TextArea
          label="错误描述"
          maxLength={200}
          value={text}
          placeholder="请输入原因"
          style={styles.input}
          onChangeText={(written) => setDraft({ ...draft, text: written })}
        />
      </ScrollView>
      <View style={styles.footer}>
        <Button type="ghost" style={globalStyles.flex} onPress={close}>
          继续答题
        </Button>
        <Button
          type="primary"
          isBusy={sending.isRunning}
          style={globalStyles.flex}
          onPress={() => void sending.run(async () => send()).catch(showFailure)}
        >
          确认
        </Button>
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  content: { padding: 15 },
  heading: { marginVertical: 12, fontSize: 15, fontWeight: 'bold', color: globalColors.titleColor },
  type: { height: 44, flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  text: { fontSize: 14, color: globalColors.titleColor },
  tick: { width: 18, height: 18 },
  input: { height: 120 },
  footer: {
    padding: 10,
    flexDirection: 'row',
    columnGap: 12,
    borderTopWidth: 0.5,
    borderColor: globalColors.splitLine,
  },
});
