/*
 * Draws the frame that both kinds of lesson row fill in: a title line with signs and state, a line
 * with teachers and times for some kinds, and slots for the caller's own parts. The outer card
 * only shows the selection by its border. A press is taken by the inner Touchable alone, so what
 * is given as right or children lies outside it and handles its own presses.
 */
import { getPlayTypeTitle, PlayStatus } from '@common/enum/CourseStatus';
import { isFace, isImgTxt, isLive } from '@common/enum/CourseType';
import { StyleSheet, Text, Touchable } from '@common/ui';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { StudyPeriodBean } from '../../bean/StudyDetailBean';

/**
 * The caller gives the type apart from the data because the rows differ here: one passes
 * course_type, the other the result of realType().
 */
interface LessonCardProps {
  data: StudyPeriodBean;
  /** The kind that decides what is shown of it. */
  type: number;
  isSelected: boolean;
  onPress(): void;
  /** Between the trial sign and the state. */
  sign?: ReactNode;
  /** At the right of the title. */
  right?: ReactNode;
  children?: ReactNode;
}

/**
 * Holds only the states with a colour of their own; a play_type that is not listed falls back to
 * supportColor where the text is drawn.
 */
const stateColors: Record<number, string> = {
  [PlayStatus.LOADING]: globalColors.mainColor,
  [PlayStatus.END_PLAY_BACK]: globalColors.mainColor2,
};

/**
 * One name stands alone and no teachers give an empty text. From two names on the first two are
 * joined and 等 follows, so A, B and C become "AB 等".
 */
function teachersOf({ teachers }: StudyPeriodBean) {
  const names = teachers.map(({ teacher_name }) => teacher_name);
  return names.length > 1 ? `${names[0]}${names[1]} 等` : (names[0] ?? '');
}

/** What all lessons of the study page have in common. */
export function LessonCard({ data, type, isSelected, onPress, ...props }: LessonCardProps) {
  // Picture-and-text and face-to-face lessons never carry the trial sign, whatever is_try_see
  // holds. For other kinds 0 is the one value that hides it.
  const hasTrial = !isImgTxt(type) && !isFace(type) && data.is_try_see !== 0;
  // An empty text means this type has no state to tell, and then the whole Text is left out, so
  // that its margin does not push the title aside.
  const state = getPlayTypeTitle(type, data.play_type);
  return (
    <View style={[styles.card, isSelected && { borderColor: globalColors.mainColor }]}>
      <View style={globalStyles.rowItemCenter}>
        <Touchable aria-selected={isSelected} style={styles.lesson} onPress={onPress}>
          <View style={globalStyles.rowItemCenter}>
            <View style={styles.dot} />
            {hasTrial && <Text style={styles.trial}>试看</Text>}
            {props.sign}
            {state !== '' && (
              <Text style={[styles.state, { color: stateColors[data.play_type] ?? globalColors.supportColor }]}>
                {state}
              </Text>
            )}
            <Text numberOfLines={1} style={styles.title}>
              {data.periods_title}
            </Text>
          </View>
          {(isFace(type) || isLive(type)) && (
            <View style={styles.times}>
              <Text numberOfLines={1} style={styles.teachers}>
                {teachersOf(data)}
              </Text>
              <Text style={styles.time}>{`${data.start_play}-${data.end_play}`}</Text>
            </View>
          )}
        </Touchable>
        {props.right}
      </View>
      {props.children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 15,
    marginBottom: 10,
    paddingHorizontal: 12,
    paddingBottom: 14,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: globalColors.splitLine,
    backgroundColor: 'white',
  },
  lesson: { flex: 1, paddingTop: 14 },
  dot: { width: 5, height: 5, marginRight: 8, borderRadius: 3, backgroundColor: globalColors.mainColor },
  trial: {
    marginRight: 6,
    paddingHorizontal: 4,
    borderWidth: 0.5,
    borderRadius: 3,
    borderColor: globalColors.mainColor,
    fontSize: 10,
    color: globalColors.mainColor,
  },
  state: { marginRight: 4, fontSize: 13 },
  title: { flex: 1, fontSize: 14, fontWeight: 'bold', color: globalColors.titleColor },
  times: { marginTop: 8, marginLeft: 13, flexDirection: 'row', justifyContent: 'space-between', columnGap: 12 },
  teachers: { flexShrink: 1, fontSize: 12, color: globalColors.supportColor },
  time: { flexShrink: 0, fontSize: 12, color: globalColors.supportColor },
});
