/*
 * Offers the courses that go with a report and takes the user to one of them. With a single course
 * the button opens it at once; otherwise a sheet lists them for a choice. Both ways end in the
 * same function, which decides between playing the course, the study page and the course's detail
 * page.
 */
import { isPublic } from '@common/enum/CourseType';
import { getWindowHeight } from '@common/style/device';
import { BottomSheet, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { PlayerHelper } from '@common/view/player/PlayerHelper';
import { ScrollView, View } from 'react-native';
import type { PackageCourseBean } from '../../bean/ReportBean';

function open(course: PackageCourseBean) {
  // Closes the list before going anywhere, so it doesn't stay above the player or the next page.
  // It also runs when a single course was opened directly, without a list.
  closeModal();
  const { course_id, course_type, is_buy } = course;
  // Being public is tested first, so such a course plays whether or not it was bought. The id is
  // written after the spread, so course_id wins over an id that the course may carry itself.
  if (isPublic(course_type)) PlayerHelper.play({ ...course, id: course_id }, course);
  else if (is_buy) globalRouter.push('study');
  else globalRouter.push('courseDetail', { id: course_id });
}

/** Leads to courses whose lessons explain the questions. */
export const CoursePackageContent = ({ courses }: { courses: PackageCourseBean[] }) => (
  <View style={styles.strip}>
    <Picture source={globalImages.module_practise_icon_practise_course} style={styles.icon} />
    <View style={globalStyles.flex}>
      <Text style={styles.title}>查看视频解析</Text>
      <Text style={styles.text}>讲解更细致，印象更深刻</Text>
    </View>
    <Touchable
      style={styles.button}
      onPress={() => (courses.length === 1 ? open(courses[0]) : void showBottomModal(<Courses courses={courses} />))}
    >
      <Text style={styles.buttonText}>立即查看</Text>
    </Touchable>
  </View>
);

/**
 * The sheet takes at most 60% of the window's height, 480 of 800 for example, and a longer list
 * scrolls inside it. Each row is keyed by course_id, which must therefore be unique in the list.
 */
const Courses = ({ courses }: { courses: PackageCourseBean[] }) => (
  <BottomSheet title="选择课程" style={{ maxHeight: getWindowHeight() * 0.6 }} onClose={() => closeModal()}>
    <ScrollView>
      {courses.map((course) => (
        <Touchable key={course.course_id} style={styles.course} onPress={() => open(course)}>
          <Text numberOfLines={1} style={styles.name}>
            {course.title}
          </Text>
          {course.is_buy === 1 && <Text style={styles.owned}>已购</Text>}
          <Picture source={globalImages.module_practise_ic_paper_item_arrow_right} style={styles.arrow} />
        </Touchable>
      ))}
    </ScrollView>
  </BottomSheet>
);

const styles = StyleSheet.create({
  strip: {
    padding: 10,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 30,
    backgroundColor: globalColors.mainColorLight08,
  },
  icon: { width: 36, height: 36, marginRight: 10 },
  title: { fontSize: 14, fontWeight: 'bold', color: globalColors.titleColor },
  text: { marginTop: 2, fontSize: 11, color: globalColors.supportColor },
  button: { paddingHorizontal: 12, paddingVertical: 6, borderRadius: 14, backgroundColor: globalColors.mainColor },
  buttonText: { fontSize: 12, color: 'white' },
  course: { height: 50, paddingHorizontal: 15, flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, fontSize: 14, color: globalColors.titleColor },
  owned: { marginLeft: 8, fontSize: 11, color: globalColors.mainColor },
  arrow: { width: 6, height: 10, marginLeft: 10 },
});
