/*
 * Shows the teachers as cards in a row that scrolls sideways; a press on a card opens that
 * teacher's page by `teacher_id`.
 */
import { ImageExt, StyleSheet, Text } from '@common/ui';
import { RightArrowContainer } from '@common/view/detail/RightArrowContainer';
import { TitleContainer } from '@common/view/detail/TitleContainer';
import { ScrollView } from 'react-native';
import type { CourseTeacher } from '../../bean/CourseDetailResponse';

/**
 * The key joins index and id, such as '0 7', so a teacher who is listed twice still gets two
 * different keys.
 */
export const CourseTeacherInfoView = ({ teachers }: { teachers: CourseTeacher[] }) => (
  <TitleContainer title="教学团队">
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.list}>
      {teachers.map((teacher, i) => (
        <TeacherItem key={`${i} ${teacher.teacher_id}`} teacher={teacher} />
      ))}
    </ScrollView>
  </TitleContainer>
);

/**
 * Of the card's 145, paddings, avatar and the name's margins leave 145 - 25 - 35 - 16 = 69 for the
 * name and the arrow, so a longer name is cut to one line.
 */
const TeacherItem = ({ teacher: { teacher_id, teacher_name, avatar } }: { teacher: CourseTeacher }) => (
  <RightArrowContainer style={styles.card} onPress={() => globalRouter.push('teacherDetail', { id: teacher_id })}>
    <ImageExt source={{ uri: avatar }} size={35} style={styles.avatar} />
    <Text numberOfLines={1} style={styles.name}>
      {teacher_name}
    </Text>
  </RightArrowContainer>
);

/**
 * The avatar is round because 17.5 is half its `size` of 35; the two change together.
 */
const styles = StyleSheet.create({
  list: { columnGap: 8 },
  card: { width: 145, height: 59, paddingLeft: 10, paddingRight: 15, borderRadius: 4, backgroundColor: '#fafafa' },
  avatar: { borderRadius: 17.5 },
  name: { flex: 1, marginHorizontal: 8, fontSize: 15, color: globalColors.titleColor },
});
