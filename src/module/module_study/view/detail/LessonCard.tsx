import { getPlayTypeTitle, PlayStatus } from '@common/enum/CourseStatus';
import { isFace, isImgTxt, isLive } from '@common/enum/CourseType';
import { showFailure } from '@common/helper/showFailure';
import { StyleSheet, Text, Touchable } from '@common/ui';
import { fileIcon } from '@common/view/detail/fileIcon';
import type { ReactNode } from 'react';
import { Image, View } from 'react-native';
import type { StudyPeriodBean } from '../../bean/StudyDetailBean';
import { openHandout } from '../../store/openHandout';

interface LessonCardProps {
  data: StudyPeriodBean;
  /** The kind that decides what is shown of it. */
  type: number;
  isSelected: boolean;
  onPress(): void;
  /** Marks the lesson without playing it. */
  onSelect(): void;
  /** The files of a class's lesson are asked for by their place. */
  isClassCourse?: boolean;
  /** Between the trial sign and the state. */
  sign?: ReactNode;
  /** At the right of the title. */
  right?: ReactNode;
  children?: ReactNode;
}

const stateColors: Record<number, string> = {
  [PlayStatus.LOADING]: globalColors.mainColor,
  [PlayStatus.END_PLAY_BACK]: globalColors.mainColor2,
};

function teachersOf({ teachers }: StudyPeriodBean) {
  const names = teachers.map(({ teacher_name }) => teacher_name);
  return names.length > 1 ? `${names[0]}${names[1]} 等` : (names[0] ?? '');
}

/** What all lessons of the study page have in common. */
export function LessonCard({
  data,
  type,
  isSelected,
  onPress,
  onSelect,
  isClassCourse = false,
  ...props
}: LessonCardProps) {
  const hasTrial = !isImgTxt(type) && !isFace(type) && Boolean(data.is_try_see);
  const open = (index: number) => {
    onSelect();
    const file = data.datum[index];
    if (!file.datum_id) return;
    openHandout({ data: file, position: isClassCourse ? index + 1 : 1, isNative: !isClassCourse }).catch(showFailure);
  };
  return (
    <View style={[styles.card, isSelected && { borderColor: globalColors.mainColor }]}>
      <View style={globalStyles.rowItemCenter}>
        <Touchable aria-selected={isSelected} style={styles.lesson} onPress={onPress}>
          <View style={globalStyles.rowItemCenter}>
            <View style={styles.dot} />
            {hasTrial && <Text style={styles.trial}>试看</Text>}
            {props.sign}
            <Text style={[styles.state, { color: stateColors[data.play_type] ?? globalColors.supportColor }]}>
              {getPlayTypeTitle(type, data.play_type)}
            </Text>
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
      {data.datum.length > 0 && (
        <View style={styles.files}>
          {data.datum.map(({ file_name }, index) => (
            <Touchable key={index} style={styles.file} onPress={() => open(index)}>
              <Image source={fileIcon(file_name)} style={styles.fileIcon} />
              <Text numberOfLines={1} style={styles.fileName}>
                {file_name}
              </Text>
            </Touchable>
          ))}
        </View>
      )}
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
  state: { fontSize: 13 },
  title: { flex: 1, fontSize: 14, fontWeight: 'bold', color: globalColors.titleColor },
  times: { marginTop: 8, marginLeft: 13, flexDirection: 'row', justifyContent: 'space-between', columnGap: 12 },
  teachers: { flexShrink: 1, fontSize: 12, color: globalColors.supportColor },
  time: { fontSize: 12, color: globalColors.supportColor },
  files: { marginTop: 10, marginLeft: 13, flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  file: {
    height: 24,
    maxWidth: '100%',
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 12,
    backgroundColor: globalColors.backgroundColor,
  },
  fileIcon: { width: 10, height: 12.5, marginRight: 5 },
  fileName: { flexShrink: 1, fontSize: 11, color: globalColors.contentColor },
});
