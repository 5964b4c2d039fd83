/*
 * Lays out the page of a loaded course: the scrolling sections, a foot for buying, a header that
 * lies over the cover and the share view. A `PositionStore` ties them together: it gives the
 * wrapper and the `ScrollView` their props, its `opacity`, `tabVisible` and `tabIndex` drive the
 * header and the tabs, and a press on a tab goes back to it. What is shown comes from the
 * `CourseDetailStore`.
 */
import { ShareGoodsTypeEnum } from '@common/distribute/distributeEnums';
import { usePageStore } from '@common/helper/page/usePageStore';
import { useStatusBarHeight } from '@common/navigation/useStatusBarHeight';
import { HeadPositionTabs } from '@common/view/scroll/HeadPositionTabs';
import { PositionHeader } from '@common/view/scroll/PositionHeader';
import { PositionStore } from '@common/view/scroll/PositionStore';
import { CustomerServiceHelper } from '@common/view/service/CustomerServiceHelper';
import { ShareDistribution } from '@common/view/share/ShareDistribution';
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import type { CourseDetailStore } from '../../store/CourseDetailStore';
import { CourseSections, tabsOf } from './CourseSections';
import { DetailBottomAction } from './DetailBottomAction';
import { ShareHeader } from './ShareHeader';

interface CourseDetailViewProps {
  store: CourseDetailStore;
  /**
   * Goes on to the foot unchanged, where it becomes `isPromotion` of the offer and takes part in
   * the button texts.
   */
  fromPromotion: boolean;
}

/** A course that has been loaded. */
export const CourseDetailView = observer(({ store, fromPromotion }: CourseDetailViewProps) => {
  const top = useStatusBarHeight();
  const position = usePageStore(() => new PositionStore(top));
  // The refs are made here because two sides share them: `ShareHeader` attaches them to its views,
  // and the scroll props receive them as a pair, strip first.
  const [strip, header] = [useRef<View>(null), useRef<View>(null)];
  const { title, id } = store.courseInfo;
  return (
    <>
      <View {...position.wrapperRootProps()}>
        <ScrollView {...position.scrollViewProps([strip, header])}>
          <CourseSections store={store} position={position} />
        </ScrollView>
      </View>
      <DetailBottomAction
        vipName={store.vipUserInfo.name}
        fromPromotion={fromPromotion}
        promoter_id={store.promoter_id}
        clickServer={() => CustomerServiceHelper.choose({ 访问入口: '课程详情', 课程名称: title, 课程id: id })}
      />
      <PositionHeader>
        <ShareHeader
          courseId={id}
          opacity={position.opacity}
          title={'courseDetail'.itn()}
          stripRef={strip}
          headerRef={header}
        />
        {position.tabVisible && (
          <HeadPositionTabs
            tabs={tabsOf(store)}
            index={position.tabIndex}
            opacity={position.opacity}
            isAudition={store.isAudition()}
            onTabPress={position.tabPress}
          />
        )}
      </PositionHeader>
      <ShareDistribution data={store.distribute} id={id} disType={ShareGoodsTypeEnum.COURSE} />
    </>
  );
});
