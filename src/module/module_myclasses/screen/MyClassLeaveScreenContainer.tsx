/*
 * Takes a reason and sends a request for leave from one lesson. `submit` turns away an empty
 * reason and runs `send` under the guard of a `SendOnce`, which can also read how the leave stands
 * through `findLeave`. After success the page closes and an event tells others to load the lesson
 * anew. The screen is an observer, so the button follows `isRunning` and `notice` of the guard.
 */
import { UPDATE_COURSE_STUDY_DETAIL } from '@common/event/eventNames';
import { showFailure } from '@common/helper/failure/showFailure';
import { listOf } from '@common/helper/load/listOf';
import { mapRecords } from '@common/helper/load/mapRecord';
import { notePage } from '@common/helper/page/notePage';
import { SendOnce } from '@common/helper/send/SendOnce';
import type { RouteParams, ScreenProps } from '@common/navigation/routes';
import { Button, Picture, StyleSheet, Text, TextInput } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { StudyApi } from '@feature/study/api/StudyApi';
import { type StudyDetailBean, StudyPeriodBean } from '@feature/study/bean/StudyDetailBean';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';

const HINT = '请输入请假原因';

/** How the request for leave from a lesson stands. */
async function findLeave({ class_id, course_periods_id }: Partial<RouteParams['classLeave']>) {
  // The lesson's status is read from the courses of the whole class and picked out below.
  const courses = listOf(await StudyApi.getMyClassCourse<Partial<StudyDetailBean>>(class_id));
  // Lessons lie directly in a course or one level down in its chapters. A course with the period a
  // and two chapters holding b, c and d gives a, b, c, d. The defaults stand in for absent fields,
  // not for null.
  const lessons = courses.flatMap(({ periods = [], chapter = [] }) => [
    ...periods,
    ...chapter.flatMap(({ child = [] }) => child),
  ]);
  // `period_id` here and `course_periods_id` in the route are the same id under two names. The
  // comparison is strict, so both have to be numbers.
  const lesson = mapRecords(StudyPeriodBean, lessons).find(({ period_id }) => period_id === course_periods_id);
  // One string in any case: a `leave_status` of 1 gives ['1'], and a lesson that is not found
  // gives ['undefined'] instead of an error.
  return [String(lesson?.leave_status)];
}

/** Asks to be excused from a lesson of a class. */
export const MyClassLeaveScreenContainer = observer((screen: ScreenProps<'classLeave'>) => {
  const lesson = globalRouter.getParams(screen);
  const [reason, setReason] = useState('');
  // Built by the initializer, so one guard lasts as long as the page. A new one at each render,
  // and thus at each typed letter, would forget a request that is still running. The key holds the
  // lesson's id, which keeps requests for different lessons apart.
  const [sending] = useState(
    () =>
      new SendOnce({
        key: `leave from ${lesson.course_periods_id}`,
        isRepeatRefused: true,
        readRecords: () => findLeave(lesson),
        reload: () => UPDATE_COURSE_STUDY_DETAIL.sendEvent(),
      }),
  );
  const send = async () => {
    // Noted before the request, since the student may leave while it runs; going back afterwards
    // would then close some other page.
    const isHere = notePage();
    const { class_id = 0, course_id = 0, course_periods_id = 0 } = lesson;
    const { user_id: uid } = globalStore.accountStore;
    const leave = { leave_cause: reason, uid, class_id, course_id, course_periods_id };
    // A failure leaves `send` here: no toast, no way back, no event. The reason stays in the
    // field, so the same words can be sent again.
    await sending.send(() => StudyApi.postAppLeave(leave));
    showToast('请假申请提交成功');
    if (isHere()) globalRouter.goBack();
    // Outside the condition above, because the lesson has changed even if the student is already
    // on another page.
    UPDATE_COURSE_STUDY_DETAIL.sendEvent();
  };
  // An empty reason brings only the hint and no request. The press does not wait for the sending,
  // so the `catch` is what brings its failures to the student.
  const submit = () => (reason === '' ? showToast(HINT) : void sending.run(send).catch(showFailure));
  return wrapWithSafe(
    <>
      <HeaderView title={'classLeave'.itn()} />
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <View style={styles.card}>
          <Text style={styles.course}>{lesson.course_title}</Text>
          <Text style={styles.lesson}>{lesson.period_title}</Text>
        </View>
        <TextInput
          multiline
          accessibilityLabel={HINT}
          placeholder={HINT}
          placeholderTextColor={globalColors.supportColor}
          value={reason}
          style={[styles.card, styles.reason]}
          onChangeText={setReason}
        />
        {lesson.is_approve === 1 && (
          <View style={styles.tip}>
            <Picture source={globalImages.module_myclasses_leave_tip_ic} style={styles.icon} />
            <Text style={styles.tipText}>请假需要班主任审核，确定请假吗？</Text>
          </View>
        )}
        <Button type="primary" isBusy={sending.isRunning} style={styles.button} onPress={submit}>
          {sending.notice ?? '提交'}
        </Button>
      </ScrollView>
    </>,
  );
});

const styles = StyleSheet.create({
  content: { padding: 15 },
  card: { marginBottom: 12, padding: 15, borderRadius: 8, backgroundColor: 'white' },
  course: { fontSize: 15, lineHeight: 21, fontWeight: 'bold', color: globalColors.titleColor },
  lesson: { marginTop: 6, fontSize: 13, lineHeight: 19, color: globalColors.supportColor },
  reason: {
    height: 160,
    fontSize: 14,
    lineHeight: 20,
    textAlignVertical: 'top',
    color: globalColors.titleColor,
  },
  tip: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 14, height: 14, marginRight: 5 },
  tipText: { fontSize: 12, color: globalColors.mainColor },
  button: { marginTop: 30 },
});
