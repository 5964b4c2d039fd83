/*
 * Shows the remark on one lesson, or a text area as long as the student has none. The page loads
 * both remarks, `show` picks the one that fits the role, and a remark that is not empty turns the
 * text area into plain text. Sending goes through one `SendOnce`, which can read the stored remark
 * by the same `load`; after success the calendar list is told to refresh and the page closes.
 */
import { UPDATE_COURSE_CALENDAR_LIST } from '@common/event/eventNames';
import { refreshPage } from '@common/event/refresh';
import { showFailure } from '@common/helper/failure/showFailure';
import { notePage } from '@common/helper/page/notePage';
import { SendOnce } from '@common/helper/send/SendOnce';
import type { ScreenProps } from '@common/navigation/routes';
import { Button, StyleSheet, Text, TextArea } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { LoadState } from '@common/view/state/LoadState';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { ScheduleApi } from '../api/ScheduleApi';

type Remarks = Awaited<ReturnType<typeof ScheduleApi.getCommentPeriods>>;

/** What the student thinks of a lesson, to write once and then to read; or what the teacher does. */
export const ScheduleCommentScreen = observer((screen: ScreenProps<'scheduleComment'>) => {
  const { id: student_times_id = 0, type = 1, role, title } = globalRouter.getParams(screen);
  // Another role, also a missing one, counts as the student.
  const isTeacher = role === 'teacher';
  // `remark` is what the server holds, `content` the draft; they are apart so that typing does not
  // switch the page to reading.
  const [remark, setRemark] = useState('');
  const [content, setContent] = useState('');
  const load = () => ScheduleApi.getCommentPeriods({ type, student_times_id });
  // A missing reply or remark becomes an empty text, which means not yet evaluated.
  const show = (remarks: Remarks) => setRemark((isTeacher ? remarks?.t_remark : remarks?.s_remark) ?? '');
  // Made in the initializer, so the same `SendOnce` serves through the redraws; a new one each
  // time would lose track of a sending under way.
  const [sending] = useState(
    () =>
      new SendOnce({
        key: `evaluation ${student_times_id}`,
        isRepeatRefused: true,
        readRecords: async () => [(await load())?.s_remark ?? ''],
        reload: () => load().then(show, showFailure),
      }),
  );

  const comment = async () => {
    if (remark) return showToast('已评价');
    // Taken before the wait and asked after it, so that a user who has left meanwhile is not sent
    // back from another page.
    const isHere = notePage();
    const evaluation = { type, student_times_id, s_remark: content };
    // A rejection ends the method here: the draft stays, no success is announced, and the button's
    // `catch` is there to show the failure.
    await sending.send(() => ScheduleApi.commentPeriods(evaluation));
    showToast('评价成功');
    refreshPage(UPDATE_COURSE_CALENDAR_LIST, true);
    if (isHere()) globalRouter.goBack();
  };

  return wrapWithBottomSafe(
    <>
      <HeaderView isShowBottomLine title={title || 'scheduleComment'.itn()} />
      <LoadDataContainerView
        onFetch={load}
        onLoadSuccess={show}
        // The student can write all the same.
        onLoadFail={(_, setLoadState) => isTeacher || setLoadState(LoadState.Finish)}
      >
        <ScrollView style={styles.page} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
          {isTeacher || remark ? (
            <Text style={styles.text}>{remark}</Text>
          ) : (
            <TextArea
              label={'scheduleComment'.itn()}
              maxLength={200}
              placeholder="请输入对本次课的评价"
              returnKeyType="done"
              submitBehavior="blurAndSubmit"
              value={content}
              onChangeText={setContent}
            />
          )}
          <View style={styles.buttons}>
            <Button type="ghost" style={globalStyles.flex} onPress={() => globalRouter.goBack()}>
              取消
            </Button>
            {!isTeacher && (
              <Button
                type="primary"
                isBusy={sending.isRunning}
                style={globalStyles.flex}
                onPress={() => void sending.run(comment).catch(showFailure)}
              >
                {sending.notice ?? '提交评价'}
              </Button>
            )}
          </View>
        </ScrollView>
      </LoadDataContainerView>
    </>,
  );
});

const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  content: { padding: 15 },
  text: { fontSize: 14, lineHeight: 22, color: globalColors.titleColor },
  buttons: { marginTop: 30, flexDirection: 'row', columnGap: 15 },
});
