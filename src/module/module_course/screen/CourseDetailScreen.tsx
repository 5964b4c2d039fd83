/*
 * Shows one course, a placeholder while it loads, or a notice when it is off the shelf. A
 * CourseDetailStore made for the route's id loads the replies and takes them in through setData,
 * and the observing screen reads from it which of the three to draw. The views below get the store
 * directly and the course and group data through two contexts. While the page has the focus, the
 * picture and title of its course are also written to the shared account store.
 */
import { COURSEDETAILKEY } from '@common/event/eventNames';
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { isWeb } from '@common/style/device';
import { BackView } from '@common/view/bar/BackView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { COVER_HEIGHT } from '@common/view/scroll/PositionStore';
import { LoadingView } from '@common/view/state/LoadingView';
import { GroupContextContext } from '@feature/group/view/GroupContextContext';
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { View } from 'react-native';
import type { CourseDetailInfo } from '../bean/CourseDetailInfo';
import { CourseDetailStore } from '../store/CourseDetailStore';
import { CourseDetailView } from '../view/detail/CourseDetailView';
import { DetailContextContext } from '../view/detail/DetailContextContext';
import { EmptyPageView } from '../view/detail/EmptyPageView';
import { FloatingBack } from '../view/detail/ShareHeader';

/** Whoever pays next is greeted with the picture of the course in front. */
function useGreeting({ code_img, code_title }: CourseDetailInfo) {
  // Runs whenever the page gains the focus, and again if the picture or title changes while it has
  // it. Coming back from a second course therefore writes the first one's values again. Without
  // useCallback the effect would get a new function, and run, on each render.
  useFocusEffect(
    useCallback(() => {
      // No cleanup is returned, so the values stay in place when another page, such as the
      // payment, covers this one.
      globalStore.accountStore.setCourseCode_img(code_img);
      globalStore.accountStore.setCourseTitle(code_title);
    }, [code_img, code_title]),
  );
}

/** A course: what it teaches, what it costs, and the button to buy it. */
export const CourseDetailScreen = observer((screen: ScreenProps<'courseDetail'>) => {
  const params = globalRouter.getParams(screen);
  const { id = 0, share_source } = params;
  const fromPromotion = globalStore.distributeStore.isPromotion(params);
  const store = usePageStore(() => new CourseDetailStore(id).init(screen));
  const { courseInfo, groupInfo } = store;
  // An id of 0 means that no course has been taken in yet. Until then Frame fills the page, and
  // outside the web a floating back button is added, as CourseDetailView is not there.
  const isLoaded = courseInfo.id !== 0;
  // True means that the notice is shown in place of the course, despite the name of the method.
  const isOffShelf = store.isShowPage();
  // Stands before any condition, as hooks must run on each render. It therefore also runs with the
  // still empty course, and once more when the data arrives.
  useGreeting(courseInfo);
  return wrapWithBottomSafe(
    <View style={globalStyles.flex}>
      <LoadDataContainerView
        refreshKeys={COURSEDETAILKEY}
        onFetch={() => store.loadData()}
        onLoadSuccess={(replies) => store.setData(replies)}
        initView={Frame}
        loadingView={Frame}
      >
        {!isLoaded && <Frame />}
        {isOffShelf && <EmptyPageView title="课程" onPress={() => globalRouter.push('courseList')} />}
        {isLoaded && !isOffShelf && (
          <DetailContextContext value={{ courseData: courseInfo, isVipUser: store.isVipUser() }}>
            <GroupContextContext
              value={{
                spellGroupData: groupInfo,
                isShowGroup: store.isShowGroup(),
                product: { id: courseInfo.id, type: courseInfo.course_type },
              }}
            >
              <CourseDetailView store={store} fromPromotion={fromPromotion} />
              {Boolean(share_source) && <BackView />}
            </GroupContextContext>
          </DetailContextContext>
        )}
      </LoadDataContainerView>
      {!isWeb() && (!isLoaded || isOffShelf) && <FloatingBack />}
    </View>,
    undefined,
    false,
  );
});

/** The place of what is on its way. */
const Frame = () => (
  <>
    <View style={styles.cover} />
    <LoadingView />
  </>
);

/**
 * Frame stands above this constant but reads it only when rendering, after the module has run to
 * its end.
 */
const styles = { cover: { height: COVER_HEIGHT, backgroundColor: '#ececf0' } };
