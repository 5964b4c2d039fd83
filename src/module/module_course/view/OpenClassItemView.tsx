/*
 * Draws the card of one open lesson, with the title above, its live state below and the first
 * teacher's portrait at the right.
 */
import { ImageExt, StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';
import type { OpenClassBean } from '../bean/OpenClassBean';
import { LiveStateView } from './LiveStateView';

export function OpenClassItemView({ data: lesson }: { data: OpenClassBean }) {
  // Without a list or with an empty one this is undefined, and LiveStateView then leaves out the
  // name.
  const teacher = lesson.teachers_list?.[0];
  // An empty list still reserves the portrait's square, while a missing one gives its width to the
  // text.
  return (
    <View style={styles.card}>
      <View style={styles.left}>
        <Text numberOfLines={2} style={[styles.title, globalStyles.wordBreak]}>
          {lesson.title}
        </Text>
        <View style={globalStyles.flex} />
        <LiveStateView
          teacherName={teacher?.teacher_name}
          start_play_date={lesson.start_play_date}
          end_play_date={lesson.end_play_date}
        />
      </View>
      {lesson.teachers_list && (
        <View style={styles.portrait}>
          {teacher && <ImageExt source={{ uri: teacher.teacher_avatar }} style={styles.portrait} />}
        </View>
      )}
    </View>
  );
}

/**
 * The portrait is as high as the card. Beside it the text side has 294 - 104 = 190, or 166 within
 * its padding.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', width: 294, height: 104, borderRadius: 5, backgroundColor: 'white' },
  left: { flex: 1, paddingVertical: 12, paddingHorizontal: 12 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: 'bold', color: globalColors.titleColor },
  portrait: { width: 104, height: 104, borderTopRightRadius: 5, borderBottomRightRadius: 5 },
});
