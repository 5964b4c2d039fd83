/*
 * Lists the courses of a student under a tab for each course type. `StudyStore` first loads the
 * tabs; when none remain, the loader shows its empty state instead of the page. Each `CourseTab`
 * then loads its own rows through the same store, which also knows whether open, hidden or expired
 * courses are meant. The refresh event `UPDATE_COURSE_STUDY_LIST` starts again from the tabs.
 * Apart from the lists, the page shows the poster of a course just paid for once it is in front.
 */
import { UPDATE_COURSE_STUDY_LIST } from '@common/event/eventNames';
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { isWeb } from '@common/style/device';
import { Picture, StyleSheet, Tabs, Touchable } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { type RefreshListRef, RefreshListView } from '@common/view/list/RefreshListView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { LoadState } from '@common/view/state/LoadState';
import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import type { CourseList } from '../bean/CourseList';
import { paidCourse } from '../store/paidCourse';
import { StudyStore, type StudyTab } from '../store/StudyStore';
import { StudyListView } from '../view/list/StudyListView';
import { StudySelectTypeView } from '../view/list/StudySelectTypeView';
import { WebStudyMenu } from '../view/list/WebStudyMenu';
import { showQrcode } from '../view/StudyQrcodeView';

/** Shows the poster of a course that was just paid for. */
function usePaidPoster() {
  // `useIsFocused` has to stand first: behind the `&&` the hook would be skipped in some renders,
  // which React forbids. `isWaiting` is read while `StudyScreen` renders, and that is an observer.
  const isDue = useIsFocused() && paidCourse.isWaiting;
  useEffect(() => {
    // The poster is taken in an effect and not while rendering, because taking it changes
    // `paidCourse`. A page that is covered leaves it there, and the effect runs again when the
    // page comes to the front.
    const poster = isDue && paidCourse.take();
    if (poster) showQrcode({ showTopImages: true, imageUrl: poster.code_img, headerTitle: poster.headerTitle });
  }, [isDue]);
}

/** The courses that a student has: open, hidden or expired ones. */
export const StudyScreen = observer((screen: ScreenProps<'study'>) => {
  // A missing `type` and a `type` of 0 both reach the store as undefined, so its own default
  // applies; 1, for one, is passed on and gives the hidden courses.
  const store = usePageStore(() => new StudyStore(globalRouter.getParams(screen).type || undefined));
  const [isMenuOpen, setMenuOpen] = useState(false);
  usePaidPoster();
  // The tabs are drawn only inside the loader, whose success handler fills the store first. The
  // menu for the type stands outside it, so the student can still change to other courses when
  // this list is empty or fails.
  return wrapWithSafe(
    <View style={globalStyles.flex}>
      <HeaderView
        title={store.getTitle()}
        rightView={
          <View style={styles.buttons}>
            <Touchable
              accessibilityLabel={'studyCalendar'.itn()}
              style={styles.button}
              onPress={() => globalRouter.push('studyCalendar')}
            >
              <Picture source={globalImages.module_study_course_calendar_icon} />
            </Touchable>
            <Touchable
              accessibilityLabel="更多"
              aria-expanded={isMenuOpen}
              style={styles.button}
              onPress={() => setMenuOpen(!isMenuOpen)}
            >
              <Picture source={globalImages.module_study_course_more_icon} />
            </Touchable>
          </View>
        }
      />
      <LoadDataContainerView
        refreshKeys={UPDATE_COURSE_STUDY_LIST}
        onFetch={() => store.loadMyStudyTabs()}
        onLoadSuccess={(reply, setLoadState) =>
          store._handleMyStudyTabDatas(reply).length === 0 && setLoadState(LoadState.Empty)
        }
      >
        <Tabs
          tabs={store.tabs}
          initialPage={store.chosenPage()}
          onChange={({ type }) => {
            // The choice is kept in the store because `initialPage` is asked from there; tabs that
            // are built anew after a refresh can then open at the same type.
            store.chosenType = type;
          }}
          tabBarBackgroundColor="white"
        >
          {store.tabs.map((tab) => (
            <CourseTab key={tab.type} tab={tab} store={store} />
          ))}
        </Tabs>
      </LoadDataContainerView>
      <StudySelectTypeView isOpen={isMenuOpen} selectIndex={store.type} onClose={() => setMenuOpen(false)} />
      {isWeb() && store.type === 0 && <WebStudyMenu />}
    </View>,
  );
});

/** By it the list knows a course that has changed, and leaves its row standing. */
const withId = (course: Partial<CourseList>) => ({ ...course, id: course.course_id });

/** The courses of one type. */
const CourseTab = ({ tab, store }: { tab: StudyTab; store: StudyStore }) => {
  // Moving a course to the top changes the order of the rows, which the list learns only by
  // loading again; the ref lets a row set that off.
  const list = useRef<RefreshListRef<Partial<CourseList>>>(null);
  // Two types meet here: `kind` belongs to the whole page and tells the row how to present its
  // course, while `tab.type` is the course type by which the rows are loaded.
  const kind = store.getPramaterType();
  return (
    <RefreshListView
      ref={list}
      onFetch={() => store.loadCourses(tab.type)}
      resultCovertToList={({ courseList }) => courseList?.map(withId)}
      renderItem={({ item }) => (
        <StudyListView data={item} type={kind} onTopChange={() => list.current?.handlerScrollRefresh()} />
      )}
    />
  );
};

const styles = StyleSheet.create({
  buttons: { marginRight: 9, flexDirection: 'row' },
  button: { paddingVertical: 10, paddingHorizontal: 6 },
});
