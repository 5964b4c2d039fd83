import { ShareGoodsTypeEnum } from '@common/distribute/distributeEnums';
import { usePageStore } from '@common/helper/usePageStore';
import { ImageExt, StyleSheet } from '@common/ui';
import { CommentTypeEnun } from '@common/view/comment/CommentBean';
import { CommentList } from '@common/view/comment/CommentList';
import { TitleContainer } from '@common/view/detail/TitleContainer';
import { HeadPositionTabs } from '@common/view/scroll/HeadPositionTabs';
import { PositionHeader } from '@common/view/scroll/PositionHeader';
import { COVER_HEIGHT, PositionStore } from '@common/view/scroll/PositionStore';
import { CustomerServiceHelper } from '@common/view/service/CustomerServiceHelper';
import { ShareDistribution } from '@common/view/share/ShareDistribution';
import { LoadingView } from '@common/view/state/LoadingView';
import { GroupBuyHeader } from '@feature/group/view/GroupBuyHeader';
import { GroupJoinView } from '@feature/group/view/GroupJoinView';
import { GroupTheWay } from '@feature/group/view/GroupTheWay';
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { CourseApi } from '../../api/CourseApi';
import type { CourseDetailStore } from '../../store/CourseDetailStore';
import { CourseActivity } from '../activity/CourseActivity';
import { CourseOutLineView } from '../outline/CourseOutLineView';
import { CourseHeadInfoView } from './CourseHeadInfoView';
import { CourseTeacherInfoView } from './CourseTeacherInfoView';
import { DetailBottomAction } from './DetailBottomAction';
import { ShareHeader } from './ShareHeader';

const TABS = ['课程介绍', '课程目录', '课程评价'];
const [INTRODUCTION, OUTLINE, COMMENTS] = TABS.keys();
const GROUPS_HIDDEN = 2;

interface CourseDetailViewProps {
  store: CourseDetailStore;
  fromPromotion: boolean;
}

/** A course that has been loaded. */
export const CourseDetailView = observer(({ store, fromPromotion }: CourseDetailViewProps) => {
  const position = usePageStore(() => new PositionStore());
  const [strip, header] = [useRef<View>(null), useRef<View>(null)];
  const { courseInfo: course, groupInfo, vipUserInfo } = store;
  const askService = () =>
    CustomerServiceHelper.choose({ 访问入口: '课程详情', 课程名称: course.title, 课程id: course.id });
  return (
    <>
      <View {...position.wrapperRootProps()}>
        <ScrollView {...position.scrollViewProps([strip, header])}>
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
                {null}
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
        </ScrollView>
      </View>
      <DetailBottomAction
        vipName={vipUserInfo.name}
        fromPromotion={fromPromotion}
        promoter_id={store.promoter_id}
        clickServer={askService}
      />
      <PositionHeader>
        <ShareHeader
          courseId={store.courseId}
          opacity={position.opacity}
          title={'courseDetail'.itn()}
          stripRef={strip}
          headerRef={header}
        />
        {position.tabVisible && (
          <HeadPositionTabs
            tabs={TABS}
            index={position.tabIndex}
            isAudition={store.isAudition()}
            onTabPress={position.tabPress}
          />
        )}
      </PositionHeader>
      <ShareDistribution data={store.distribute} id={store.courseId} disType={ShareGoodsTypeEnum.COURSE} />
    </>
  );
});

const cover = { width: '100%', height: COVER_HEIGHT } as const;

const styles = StyleSheet.create({ loading: { flex: 0, height: 200 } });
