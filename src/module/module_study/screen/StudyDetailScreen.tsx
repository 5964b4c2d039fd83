/*
 * Shows one course with its chapters, lessons and exams, and plays its lessons at the top. The
 * list asks the store for the sections through `load`; when that is over, `begin` lets `playback`
 * go on with the last lesson. Presses on a lesson, the end of a lesson and the return to the page
 * reach `playback` too, and `follow` tells the student of a refusal or failure in each case. The
 * same page serves the course of a class, where other rows, a grey background and a progress view
 * take the place of the usual ones.
 */
import { UPDATE_COURSE_STUDY_DETAIL } from '@common/event/eventNames';
import { showFailure } from '@common/helper/failure/showFailure';
import { usePageStore } from '@common/helper/page/usePageStore';
import { OrientationHelper } from '@common/host/OrientationHelper';
import type { ScreenProps } from '@common/navigation/routes';
import { isIOS, isWeb } from '@common/style/device';
import { Picture, StyleSheet, Touchable } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { RouteFocus } from '@common/view/load/RouteFocus';
import type { RoomSize } from '@common/view/player/Lesson';
import { ExaminationListView } from '@feature/practise/view/exam/ExaminationListView';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { View } from 'react-native';
import type { StudyPeriodBean } from '../bean/StudyDetailBean';
import type { Refusal } from '../store/playGate';
import type { StudyChapter } from '../store/StudyChapter';
import { StudyDetailStore } from '../store/StudyDetailStore';
import { handleCerAlertView } from '../view/alert/handleCerAlertView';
import { showRefusal } from '../view/alert/showRefusal';
import { useAgreement } from '../view/alert/useAgreement';
import { StudyChapterHeaderView } from '../view/detail/StudyChapterHeaderView';
import { StudyClassDetailView } from '../view/detail/StudyClassDetailView';
import { StudyDetailBottomView } from '../view/detail/StudyDetailBottomView';
import { StudyDetailItemView } from '../view/detail/StudyDetailItemView';
import { StudyDetailPlayHeaderView } from '../view/detail/StudyDetailPlayHeaderView';
import { StudyDetailProgressView } from '../view/detail/StudyDetailProgressView';
import { StudyValidTimeView } from '../view/detail/StudyValidTimeView';

/**
 * An attempt to play resolves to a `Refusal` or to nothing, whereas a broken request rejects; the
 * first goes to `showRefusal`, the second to `showFailure`. As `catch` comes last, it also covers
 * an error thrown while the refusal is shown. `void` lets event handlers call this without
 * waiting.
 */
const follow = (attempt: Promise<Refusal | undefined>) => void attempt.then(showRefusal).catch(showFailure);

/** Phones may be turned while a lesson is watched. */
function useTurning() {
  useEffect(() => {
    // Only iOS is unlocked here, but leaving the page locks every platform except the web to
    // portrait again, since a phone may have been turned by other means meanwhile.
    if (isIOS()) OrientationHelper.unlockAllOrientations();
    return () => void (isWeb() || OrientationHelper.lockToPortrait());
  }, []);
}

/** A course of the student's own: its lessons, and the one that plays. */
export const StudyDetailScreen = observer((screen: ScreenProps<'studyDetail'>) => {
  const store = usePageStore(() => new StudyDetailStore(globalRouter.getParams(screen)));
  const { playback } = store;
  useTurning();
  useAgreement(store.courseId);

  const load = async () => {
    // A rejected request leaves `load` at this point, so the list can show the reason and no
    // certificate is announced. Otherwise the certificates are announced with each load that
    // brings some, and the list gets only the sections.
    const { sections, certificates } = await store.requestStudyDetailDatas();
    handleCerAlertView(certificates);
    return sections;
  };
  /** Once the lessons are there: while they load, the student hears of no refusal. Below another page nothing begins. */
  const begin = () => {
    // The list calls this after every load, also after a refresh by event. `hasBegun` keeps a
    // second load from starting the last lesson again or repeating its refusal.
    if (globalRouter.isInFront(screen) && !playback.hasBegun) follow(playback.playLast());
  };
  // `room` is handed on as it comes; a row that offers no choice of room leaves it undefined.
  const play = (lesson: StudyPeriodBean, room?: RoomSize) => follow(playback.press(lesson, room));
  // Both views take the same three props, so the list below need not know which it draws. A new
  // prop for one has to suit the other as well.
  const Lesson = store.isClassCourse ? StudyClassDetailView : StudyDetailItemView;
  const style = { backgroundColor: store.isClassCourse ? globalColors.backgroundColor : 'white' };
  // `isFullScreen` and `showPlayView()` are read while rendering, and the component is an
  // observer, so a change in the playback store redraws the page without any state here.
  return wrapWithBottomSafe(
    <View style={[globalStyles.flex, style]}>
      <RouteFocus callback={() => follow(playback.comeBack())} />
      <HeaderView
        title={store.isClassCourse ? 'classHourList'.itn() : store.title || store.courseInfo?.title}
        rightView={<CalendarButton />}
      />
      {playback.showPlayView() && (
        <StudyDetailPlayHeaderView playback={playback} onPlayEnd={() => follow(playback.playNext())} />
      )}
      {store.isClassCourse && store.showProgressView() && <StudyDetailProgressView title={store.title} />}
      <RefreshListView<StudyChapter, StudyPeriodBean>
        onFetch={load}
        onRefreshEndCallback={begin}
        refreshKeys={UPDATE_COURSE_STUDY_DETAIL}
        enableRefresh={false}
        enableLoadMore={false}
        initialScrollIndex={store.firstLine()}
        renderSectionHeader={(chapter) =>
          store.isChapterOutline ? (
            <StudyChapterHeaderView data={chapter} isClassCourse={store.isClassCourse} />
          ) : (
            <View style={styles.top} />
          )
        }
        renderItem={({ item }) => <Lesson data={item} store={store} playStudy={play} />}
        ListFooterComponent={
          store.examList.length > 0 ? (
            <ExaminationListView fromStudyDetail courseId={store.courseId} resData={store.examList} />
          ) : undefined
        }
      />
      {store.courseInfo && (
        <>
          <StudyValidTimeView courseInfo={store.courseInfo} />
          <StudyDetailBottomView store={store} />
        </>
      )}
    </View>,
    { isBottomSafe: false },
    !playback.isFullScreen,
  );
});

const CalendarButton = () => (
  <Touchable
    accessibilityLabel={'studyCalendar'.itn()}
    hitSlop={10}
    style={styles.calendar}
    onPress={() => globalRouter.push('studyCalendar')}
  >
    <Picture source={globalImages.module_study_study_calendar} style={styles.calendarIcon} />
  </Touchable>
);

const styles = StyleSheet.create({
  top: { height: 10 },
  calendar: { marginRight: 15 },
  calendarIcon: { width: 23, height: 23 },
});
