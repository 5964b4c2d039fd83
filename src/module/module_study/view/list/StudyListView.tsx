/*
 * Draws one course of the student's list as a card that opens its study page on a press. The raw
 * data is first made into a CourseList, from which the lines for time, today's lessons and
 * validity are put together. Order and hiding are changed from the card but not stored in it: the
 * first reports through onTopChange, the second by an event that asks for the list to be
 * refreshed.
 */
import { isFace, isLive } from '@common/enum/CourseType';
import { UPDATE_COURSE_STUDY_LIST } from '@common/event/eventNames';
import { showFailure } from '@common/helper/failure/showFailure';
import { mapRecord } from '@common/helper/load/mapRecord';
import { Once } from '@common/helper/send/Once';
import { getTimeRange } from '@common/helper/value/date';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { useState } from 'react';
import { View } from 'react-native';
import { StudyApi, type StudyListKind } from '../../api/StudyApi';
import { CourseList } from '../../bean/CourseList';
import { ValidTime } from '../ValidTime';
import { TopView, topChange } from './TopView';

interface StudyListViewProps {
  data: Partial<CourseList>;
  /**
   * Only "hidden" changes the card, by adding the row that brings the course back.
   */
  type?: StudyListKind;
  /** In the list of a class's courses, which a student cannot put in order. */
  isClassCourse?: boolean;
  /** The course was put first, or back to its place. */
  onTopChange?(): void;
}

/**
 * Only face-to-face and live courses have dates; another kind with 12 lessons reads "12节课" and has
 * no clock. With a range and 3 lessons the two are joined by " | ", and without a range the
 * lessons stand alone, again with no clock.
 */
function timeLine({ course_type, section_num, start_play_date, end_play_date }: CourseList) {
  if (!isFace(course_type) && !isLive(course_type)) return { text: `${section_num}节课` };
  const range = getTimeRange(start_play_date, end_play_date);
  const lessons = `${section_num}${'class_hour'.itn()}`;
  return { hasClock: range !== '', text: range && section_num > 0 ? `${range} | ${lessons}` : range + lessons };
}

/**
 * A lesson going on now wins over those of the day: 1 now and 3 today gives the live note, 0 and 3
 * the note for today's class, 0 and 0 an empty text.
 */
function todayNote({ now_course_num, today_course_num }: CourseList) {
  if (now_course_num > 0) return 'live_broad_cast_today'.itn();
  return today_course_num > 0 ? 'in_class_today'.itn() : '';
}

/** A course of the student's own. A long press offers to put it first. */
export function StudyListView({ data, type = 'open', isClassCourse = false, onTopChange }: StudyListViewProps) {
  // The data may be partial and plain, while the code below calls isExpired and reads fields that
  // must exist, so nothing past this line should use data itself.
  const course = mapRecord(CourseList, data);
  const { hasClock, text } = timeLine(course);
  const { title, course_id, course_basis_id } = course;
  // A course in a class's list is opened by its course_basis_id, any other by its course_id. Both
  // travel under the name course_id.
  const open = () =>
    globalRouter.push('studyDetail', { course_id: isClassCourse ? course_basis_id : course_id, title });
  // Name and action of the long press go together; a class course gets undefined in their place
  // and so offers none.
  const order = {
    name: topChange(course),
    open: () => void showBottomModal(<TopView data={course} changeCallBack={() => onTopChange?.()} />),
  };
  // A class course shows its whole title, moved in by two spaces, where others are cut to one
  // line. Mind the types in the checks below: is_top is compared with the text "1", is_buy_order
  // with the number 0, and both strictly.
  return (
    <View style={styles.card}>
      <Touchable style={styles.course} onPress={open} longPress={isClassCourse ? undefined : order}>
        <Text numberOfLines={isClassCourse ? undefined : 1} style={styles.title}>
          {isClassCourse ? `  ${title}` : title}
        </Text>
        <View style={styles.line}>
          {hasClock && <Picture source={globalImages.module_study_course_item_time} style={styles.clock} />}
          <Text style={styles.text}>{text}</Text>
          <Text style={styles.today}>{todayNote(course)}</Text>
        </View>
        <View style={styles.line}>
          {course.isExpired() ? (
            <Text style={styles.valid}>{`${course.valid_end_time}${'expire'.itn()}`}</Text>
          ) : (
            <ValidTime date={course.valid_end_time} style={styles.valid} />
          )}
          {course.is_top === '1' && <Text style={styles.text}>已置顶</Text>}
        </View>
        {course.is_buy_order === 0 && (
          <Picture
            source={globalImages.module_study_course_ic_invalid}
            accessibilityLabel="未购买"
            style={styles.stamp}
          />
        )}
      </Touchable>
      {type === 'hidden' && <ShowAgain courseId={course_id} />}
    </View>
  );
}

/**
 * Stands beside the card's Touchable and not in it, so that a press here does not open the course
 * as well.
 */
function ShowAgain({ courseId }: { courseId: number }) {
  // One for each row, kept over renders, so a course cannot be sent twice at a time while other
  // rows stay free. That matters because the request switches the state and does not set it.
  const [sending] = useState(() => new Once());
  // Also after a failure: sent again, what has arrived would hide the course.
  const show = () =>
    StudyApi.handleMyStudy(courseId).finally(() => UPDATE_COURSE_STUDY_LIST.sendEvent({ refresh: true }));
  const ask = () =>
    void showConfirm({
      title: '',
      message: '确认要取消隐藏课程？',
      // finally passes a failure on after sending its event, so showFailure still gets to tell of
      // it while the list is refreshed in both cases.
      onConfirm: () => void sending.run(show).catch(showFailure),
    });
  return (
    <Touchable style={styles.showAgain} onPress={ask}>
      <Picture source={globalImages.module_study_course_recover_from_hide} />
      <Text style={styles.showAgainText}>{'cancle_course'.itn()}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 10, marginHorizontal: 15, borderRadius: 8, backgroundColor: 'white' },
  course: { padding: 15 },
  title: { fontSize: 16, fontWeight: 'bold', color: globalColors.titleColor },
  line: { marginTop: 10, flexDirection: 'row', flexWrap: 'wrap', rowGap: 2, alignItems: 'center' },
  clock: { width: 13, height: 13, marginRight: 5 },
  text: { fontSize: 12, color: globalColors.supportColor },
  today: { flexGrow: 1, textAlign: 'right', fontSize: 12, color: globalColors.mainColor },
  valid: { flex: 1, fontSize: 12, color: globalColors.supportColor },
  stamp: { position: 'absolute', right: 15, top: '25%' },
  showAgain: {
    height: 42,
    marginHorizontal: 15,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    alignItems: 'center',
    borderTopWidth: 0.5,
    borderColor: globalColors.splitLine,
  },
  showAgainText: { marginLeft: 6, fontSize: 13, color: globalColors.contentColor },
});
