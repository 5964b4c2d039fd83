import { StyleSheet, Text } from '@common/ui';
import { MoreView } from '@common/view/bar/MoreView';
import { CourseItemView } from '@feature/course/view/CourseItemView';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import type { VipStore } from '../store/VipStore';

/** How many courses the school sends along with a level. */
const SHOWN = 3;

/** What members of the current level study for nothing. */
export const MemberCourses = observer(({ store }: { store: VipStore }) => {
  const { total, list } = store.vipCoursesInfo;
  if (list.length === 0) return null;
  const vip_id = store.curLevel.id;
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <Text accessibilityRole="header" style={styles.title}>
          会员课程
        </Text>
        {total > SHOWN && (
          <MoreView text="查看更多" onPress={() => globalRouter.push('courseList', { is_vip: 1, vip_id })} />
        )}
      </View>
      {list.map((course, index) => (
        <CourseItemView key={index} data={course} showBottomLine={index < list.length - 1} />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  section: { marginTop: 10, backgroundColor: 'white' },
  head: { marginTop: 15, marginHorizontal: 15, flexDirection: 'row', justifyContent: 'space-between' },
  title: { fontSize: 15, fontWeight: 'bold', color: '#262626' },
});
