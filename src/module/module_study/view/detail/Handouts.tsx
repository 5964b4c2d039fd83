/*
 * Lists a lesson's files as small pills that wrap over several rows, and opens the pressed one. A
 * press hands the lesson to the store first and then passes the file to openHandout, with a
 * position and a viewer that depend on the kind of course.
 */
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { fileIcon } from '@common/view/detail/fileIcon';
import { View } from 'react-native';
import { openHandout } from '../../store/openHandout';
import type { LessonRowProps } from './lessonRow';

/**
 * Without playStudy, because opening a file never plays the lesson.
 */
type HandoutsProps = Pick<LessonRowProps, 'data' | 'store'>;

/** The files of a class's lesson are asked for by their place, and Android's own viewer shows the others. */
function open({ data, store }: HandoutsProps, index: number) {
  // Comes before the look at datum_id, so the store hears of the lesson even when the file cannot
  // be opened.
  store.handleChapterSelectedDatas(data);
  const file = data.datum[index];
  const { isClassCourse } = store;
  // In a class course the place counts from 1, so the third file, index 2, is asked for as 3.
  // Other courses pass 1 for whichever file is pressed. A file without a datum_id opens nothing.
  if (file.datum_id) openHandout({ data: file, position: isClassCourse ? index + 1 : 1, isNative: !isClassCourse });
}

/** The files that come with a lesson. */
export const Handouts = (lesson: HandoutsProps) =>
  lesson.data.datum.length > 0 && (
    <View style={styles.files}>
      {lesson.data.datum.map(({ file_name }, index) => (
        <Touchable key={index} style={styles.file} onPress={() => open(lesson, index)}>
          <Picture source={fileIcon(file_name)} style={styles.icon} />
          <Text numberOfLines={1} style={styles.name}>
            {file_name}
          </Text>
        </Touchable>
      ))}
    </View>
  );

const styles = StyleSheet.create({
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
  icon: { width: 10, height: 12.5, marginRight: 5 },
  name: { flexShrink: 1, fontSize: 11, color: globalColors.contentColor },
});
