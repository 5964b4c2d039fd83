/*
 * Shows a form with stars and text for a course, or the comment already given, with the same
 * fields locked. What is typed lives in a draft kept per course, and a written comment is read
 * from the store instead. Sending checks the draft, passes it through SendOnce and, once it is
 * saved, drops the draft and writes the comment into the store, which turns the form into its
 * read-only shape.
 */
import { isImgTxt } from '@common/enum/CourseType';
import { showFailure } from '@common/helper/failure/showFailure';
import { warn } from '@common/helper/failure/warn';
import { dropDraft, useDraft } from '@common/helper/keep/drafts';
import { SendOnce } from '@common/helper/send/SendOnce';
import { isIOS } from '@common/style/device';
import { Button, Picture, StyleSheet, Text, TextInput, Touchable } from '@common/ui';
import { hideKeyboard } from '@common/ui/modal/keyboard';
import { Rate } from '@common/view/comment/Rate';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Pressable, useWindowDimensions, View } from 'react-native';
import { StudyApi } from '../../api/StudyApi';
import type { StudyDetailStore } from '../../store/StudyDetailStore';

/**
 * Shared by the field, which takes no more than this, and by the notice in write.
 */
const MAX_LENGTH = 200;

/** What the student thinks of the course: to write once, then to read. */
export const StudyCommentModalView = observer(({ store }: { store: StudyDetailStore }) => {
  // The defaults stand in while courseInfo is missing, so the form then counts as not yet written.
  const { is_comment, comment_grade = 0, comment_content = '', course_type = 0 } = store.courseInfo ?? {};
  const isWritten = is_comment === 1;
  const { width } = useWindowDimensions();
  // Names the draft and the sending alike, so each course keeps its own and two courses never mix.
  const subject = `course ${store.courseId}`;
  const [draft, setDraft] = useDraft(subject, { grade: 0, text: '' });
  const { grade, text } = isWritten ? { grade: comment_grade, text: comment_content } : draft;
  // The initializer runs once, so the same SendOnce serves every render; one made anew each time
  // would forget what it had already sent.
  const [sending] = useState(() => {
    const close = noteModal();
    return new SendOnce({
      key: subject,
      isRepeatRefused: true,
      // Loads the course afresh and gives its is_comment as the only record, so a comment that
      // stands on the server reads as ["1"].
      readRecords: async () => [String((await store.loadDetail()).course.is_comment)],
      reload() {
        close();
        store.requestStudyDetailDatas().catch(warn('the course is not shown anew'));
      },
    });
  });

  // The field stops at 200 characters, so the notice comes on reaching the limit and not on
  // passing it: 199 is silent, 200 shows it, and the text is kept either way. Grade and text are
  // handed over together, so that typing does not lose the stars.
  const write = (value: string) => {
    if (value.length >= MAX_LENGTH) showToast('评论最多200字');
    setDraft({ grade, text: value });
  };
  const onSubmitData = async () => {
    if (!grade) return showToast('请评分');
    // A text of spaces alone is refused, but an accepted one is sent as typed, with its outer
    // spaces.
    if (!text.trim()) return showToast('请输入评论内容');
    const type = isImgTxt(course_type) ? 5 : 1;
    const close = noteModal();
    const saved = await sending.send(() => StudyApi.handleStudyComment(grade, text, store.courseId, type));
    // An answer without an id counts as not saved unless the sending found the record by itself.
    // The return comes before dropDraft, so the student's text is still there for another try.
    if (!saved?.id && !sending.foundRecord) return showToast('评论没有保存，请重试');
    dropDraft(subject, draft);
    showToast('评论成功');
    // The bottom bar reads the same courseInfo, so its entry changes to seeing the comment without
    // a message from here.
    store.setCourseInfo({ is_comment: 1, comment_grade: grade, comment_content: text });
    close();
  };
  // The card leaves more room at the sides on iOS: a window 375 wide gives 295 there and 335
  // elsewhere. A press on its empty parts puts the keyboard away.
  return (
    <Pressable tabIndex={-1} style={[styles.card, { width: width - (isIOS() ? 80 : 40) }]} onPress={hideKeyboard}>
      <Touchable accessibilityLabel="关闭" hitSlop={10} style={styles.close} onPress={() => closeModal()}>
        <Picture source={globalImages.module_study_study_close} />
      </Touchable>
      <View style={globalStyles.rowItemCenter}>
        <Text style={styles.label}>星级:</Text>
        <Rate
          rate={grade}
          readonly={isWritten}
          starStyle={styles.star}
          onGetRate={(rate) => setDraft({ grade: rate, text })}
        />
      </View>
      <Text style={[styles.label, styles.content]}>内容:</Text>
      <TextInput
        multiline
        accessibilityLabel="内容"
        value={text}
        editable={!isWritten}
        maxLength={MAX_LENGTH}
        style={styles.input}
        onChangeText={write}
      />
      {!isWritten && (
        <Button
          type="primary"
          isBusy={sending.isRunning}
          style={styles.button}
          onPress={() => sending.run(async () => onSubmitData()).catch(showFailure)}
        >
          {sending.notice ?? '发布'}
        </Button>
      )}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  card: { padding: 20, borderRadius: 10, backgroundColor: 'white' },
  close: { position: 'absolute', top: 12, right: 12, zIndex: 1 },
  label: { marginRight: 8, fontSize: 14, color: globalColors.titleColor },
  star: { width: 20, height: 20, marginRight: 6 },
  content: { marginTop: 16 },
  input: {
    minHeight: 70,
    maxHeight: 160,
    marginTop: 8,
    padding: 10,
    borderRadius: 6,
    fontSize: 14,
    color: globalColors.titleColor,
    textAlignVertical: 'top',
    backgroundColor: globalColors.backgroundColor,
  },
  button: { marginTop: 20 },
});
