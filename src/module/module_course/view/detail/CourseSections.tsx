import { isIOS } from '@common/style/device';
import { ImageExt, RichText, StyleSheet } from '@common/ui';
import { CommentTypeEnun } from '@common/view/comment/CommentBean';
import { CommentList } from '@common/view/comment/CommentList';
import { TitleContainer } from '@common/view/detail/TitleContainer';
import { COVER_HEIGHT, type PositionStore } from '@common/view/scroll/PositionStore';
import { LoadingView } from '@common/view/state/LoadingView';
import { GroupBuyHeader } from '@feature/group/view/GroupBuyHeader';
import { GroupJoinView } from '@feature/group/view/GroupJoinView';
import { GroupTheWay } from '@feature/group/view/GroupTheWay';
import { observer } from 'mobx-react-lite';
import { CourseApi } from '../../api/CourseApi';
import type { CourseDetailStore } from '../../store/CourseDetailStore';
import { CourseActivity } from '../activity/CourseActivity';
import { CourseOutLineView } from '../outline/CourseOutLineView';
import { CourseHeadInfoView } from './CourseHeadInfoView';
import { CourseTeacherInfoView } from './CourseTeacherInfoView';

/** In the order of the tabs; the page shows the outline first. */
export const TABS = ['课程介绍', '课程目录', '课程评价'];
const [INTRODUCTION, OUTLINE, COMMENTS] = TABS.keys();

const GROUPS_HIDDEN = 2;

/** Of the fonts that the school's editor lists, iPhones take the first alone. */
const FONTS =
  '&quot;Helvetica Neue&quot;, Helvetica, &quot;PingFang SC&quot;, &quot;Hiragino Sans GB&quot;, &quot;Microsoft YaHei&quot;, 微软雅黑, Arial, sans-serif';
const introductionOf = (html: string) => (isIOS() ? html.replace(FONTS, '&quot;Helvetica Neue&quot') : html);

interface CourseSectionsProps {
  store: CourseDetailStore;
  position: PositionStore;
}

/** All that scrolls on a course's page. It reads nothing that changes while it does. */
export const CourseSections = observer(({ store, position }: CourseSectionsProps) => {
  const { courseInfo: course, groupInfo, vipUserInfo } = store;
  return (
    <>
      <ImageExt source={{ uri: course.cover_img }} errorSource={globalImages.module_common_empty} style={cover} />
      <GroupBuyHeader isGoodsPage={false} />
      <CourseHeadInfoView vipName={vipUserInfo.name} />
      {store.isComplete ? (
        <>
          <CourseActivity
            courseData={course}
            couponData={store.couponList}
            packageData={store.packageArr}
            unionDisCountData={store.unionInfoArr}
            onChangeCoupons={(coupons) => store.setCouponList(coupons)}
          />
          <GroupJoinView
            data={store.groupJoinBeans}
            joinNumber={groupInfo.join_num}
            isShowGroup={groupInfo.is_show_group !== GROUPS_HIDDEN}
          />
          <GroupTheWay />
          <CourseOutLineView
            {...position.sectionProps(OUTLINE)}
            chapters={store.chapterOutlineData}
            periods={store.periodOutlineData}
          />
          <TitleContainer {...position.sectionProps(INTRODUCTION)} title="课程介绍">
            <RichText nodes={introductionOf(course.course_details)} htmlBackgroundColor="white" imgIsNeedPreview />
          </TitleContainer>
          <CourseTeacherInfoView teachers={store.teachers} />
          <TitleContainer {...position.sectionProps(COMMENTS)} title="课程评价">
            <CommentList
              isInPage
              type={CommentTypeEnun.COURSE}
              onFetch={(page) => CourseApi.courseComment(course.id, page)}
            />
          </TitleContainer>
        </>
      ) : (
        <LoadingView style={styles.loading} />
      )}
    </>
  );
});

const cover = { width: '100%', height: COVER_HEIGHT } as const;

const styles = StyleSheet.create({ loading: { flex: 0, height: 200 } });
