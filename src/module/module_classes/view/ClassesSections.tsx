/*
 * Draws the scrolling body of a class's page from what the detail store holds: the record, its
 * coupons and its group purchase. Nothing is fetched or changed here. Coupons and teachers
 * disappear together with their frame when there are none, whereas introduction and courses keep
 * their titles and show a placeholder. Teachers lead to their own pages, and the course rows
 * handle their own presses.
 */
import { ImageExt, Picture, RichText, StyleSheet, Text, Touchable } from '@common/ui';
import { TitleContainer } from '@common/view/detail/TitleContainer';
import { COVER_HEIGHT } from '@common/view/scroll/PositionStore';
import { EmptyStateView } from '@common/view/state/EmptyStateView';
import { CouponCard } from '@feature/course/view/activity/CouponCard';
import { GroupBuyHeader } from '@feature/group/view/GroupBuyHeader';
import { GroupJoinView } from '@feature/group/view/GroupJoinView';
import { GroupTheWay } from '@feature/group/view/GroupTheWay';
import { observer } from 'mobx-react-lite';
import { ScrollView, View } from 'react-native';
import type { ClassesDetailInfoBean } from '../bean/ClassesDetailBean';
import type { ClassesDetailStore } from '../store/ClassesDetailStore';
import { ClassesCourseItem } from './ClassesCourseItem';
import { ClassesHead } from './ClassesHead';

/** All that scrolls on a class's page. */
export const ClassesSections = observer(({ store }: { store: ClassesDetailStore }) => {
  // Read while the observer draws, which is how MobX learns what to follow. The lists must be
  // arrays even when empty, since their length is read without a check.
  const { classesInfo: info, groupInfo, couponList } = store;
  // Only an introduction of exactly '' counts as missing; markup that holds no words still goes to
  // RichText.
  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <ImageExt source={{ uri: info.cover_image }} errorSource={globalImages.module_common_empty} style={cover} />
      <GroupBuyHeader isGoodsPage={false} />
      <ClassesHead info={info} />
      {couponList.length > 0 && <CouponCard coupons={couponList} />}
      {info.teachers.length > 0 && (
        <TitleContainer title="讲师">
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.teachers}>
            {info.teachers.map((teacher) => (
              <Teacher key={teacher.id} {...teacher} />
            ))}
          </ScrollView>
        </TitleContainer>
      )}
      <GroupJoinView
        data={store.groupJoinBeans}
        joinNumber={groupInfo.join_num}
        isShowGroup={groupInfo.canJoinHere()}
      />
      <GroupTheWay />
      <TitleContainer title="班级详情">
        {info.introduction === '' ? (
          <Missing text="暂无班级介绍信息" />
        ) : (
          <RichText nodes={info.introduction} htmlBackgroundColor="white" imgIsNeedPreview />
        )}
      </TitleContainer>
      <TitleContainer title="班级课程" note="购买班级后班级课程直接赠送，无需购买" contentStyle={styles.courses}>
        {info.courses.length === 0 && <Missing text="暂无班级课程" />}
        {info.courses.map((course) => (
          <ClassesCourseItem key={course.id} data={course} />
        ))}
      </TitleContainer>
    </ScrollView>
  );
});

/**
 * Takes the fields of one teacher record as props. The id has to come with the spread, because
 * React keeps the key to itself and doesn't pass it on.
 */
const Teacher = ({ id, avatar, real_name }: ClassesDetailInfoBean['teachers'][number]) => (
  <Touchable style={styles.teacher} onPress={() => globalRouter.push('teacherDetail', { id })}>
    <ImageExt source={{ uri: avatar }} size={36} style={styles.avatar} />
    <Text style={styles.name}>{real_name}</Text>
    <Picture source={globalImages.module_classes_right_arrow} style={styles.arrow} />
  </Touchable>
);

/**
 * The box has a fixed height because the content of a scroll view offers its children none to
 * fill.
 */
const Missing = ({ text }: { text: string }) => (
  <View style={styles.missing}>
    <EmptyStateView emptyText={text} emptyImage={globalImages.module_common_new_empty} />
  </View>
);

/**
 * The const assertion keeps '100%' a literal type. Widened to string, it would not fit the type of
 * a style's width. The height comes from the scroll code, so cover and scroll position go by one
 * number.
 */
const cover = { width: '100%', height: COVER_HEIGHT } as const;

/**
 * A radius of 18 is half the avatar's size of 36 and makes it a circle.
 */
const styles = StyleSheet.create({
  teachers: { columnGap: 8 },
  teacher: {
    height: 56,
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 4,
    backgroundColor: '#fafafa',
  },
  avatar: { borderRadius: 18 },
  name: { marginHorizontal: 8, fontSize: 15, color: globalColors.titleColor },
  arrow: { width: 6, height: 10 },
  courses: { marginTop: 0, marginHorizontal: 15 },
  missing: { height: 261 },
});
