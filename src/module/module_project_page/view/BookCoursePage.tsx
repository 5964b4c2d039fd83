/*
 * Shows a book's course from a `ProjectPageStore`: banners, video and details in a scrolling part,
 * and two buttons in a footer that stays. `onFetch` fills the store through the load container,
 * and as an observer the page follows each part as it comes in. The second button depends on
 * `course.isBuy()`: it leads either to the lessons or to getting the course, by `onGet` or by an
 * order.
 */
import { hostingApp } from '@common/host/hostingApp';
import { StyleSheet, Text } from '@common/ui';
import { AppDownloadHeader } from '@common/view/advert/AppDownloadHeader';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { Player } from '@common/view/player/Player';
import { useAdvert } from '@feature/main/view/useAdvert';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import type { ProjectPageStore } from '../store/ProjectPageStore';
import { BannerStrip } from './BannerStrip';
import { PictureButton } from './CampaignPicture';
import { CourseQrCodeModal } from './CourseQrCodeModal';

interface BookCoursePageProps {
  store: ProjectPageStore;
  /**
   * Handed to the load container. With `loadBook` it settles even if parts have failed, so the
   * page must cope with a course that never came.
   */
  onFetch(): Promise<void>;
  /** Gives the course to a user. Without it the course is ordered. */
  onGet?(): void;
  /** The course's number, for those who have it. */
  courseId: number;
  /** Told of the course, if there is anything to tell. */
  details: ReactNode;
}

/** However long the course's title is, the headings must not read alike. */
const Heading = ({ title, part }: { title: string; part: string }) => (
  <View accessibilityRole="header" style={styles.heading}>
    <View style={styles.mark} />
    <Text numberOfLines={1} style={[styles.text, styles.title]}>
      {title}
    </Text>
    <Text style={[styles.text, styles.part]}> {part}</Text>
  </View>
);

/** The course of a book: what it is about, its study group, and the way to get it. */
export const BookCoursePage = observer(({ store, courseId, details, ...on }: BookCoursePageProps) => {
  useAdvert();
  // Read during the render, so that the observer notices when one of them changes.
  const { title, vid, token, course, codeImg } = store;
  // The picture of the code is loaded only for a user who is logged in, hence the check before the
  // modal.
  const joinGroup = () => hostingApp.checkLogin() && showModal(<CourseQrCodeModal imgUrl={codeImg} />);
  const order = () => {
    const { id, course_type: type } = course;
    // The id comes with the loaded course, not from `courseId`: without it there is nothing to pay
    // for, and the user is asked to reload.
    if (id) hostingApp.open('payConfirm', { id, type, promoter_id: 0 });
    else showToast('课程信息没有加载出来，请刷新页面后重试');
  };
  // Both ways need a login first. A page that passes `onGet` never comes to `order`.
  const getCourse = () => hostingApp.checkLogin() && (on.onGet ?? order)();

  return wrapWithBottomSafe(
    <>
      <AppDownloadHeader />
      <LoadDataContainerView onFetch={on.onFetch}>
        <ScrollView style={styles.page}>
          <BannerStrip data={store.banner} />
          {vid > 0 && (
            <>
              <Heading title={title} part="学习包介绍" />
              <Player videoId={vid} token={token} styles={styles.video} />
            </>
          )}
          {details && <Heading title={title} part="详情页" />}
          {details}
        </ScrollView>
        <View style={styles.footer}>
          <PictureButton
            source={globalImages.module_Project_InputBtn}
            name="加入学习群"
            style={styles.button}
            onPress={joinGroup}
          />
          {course.isBuy() ? (
            <PictureButton
              source={globalImages.module_Project_BookPageGotoStudy}
              name="去学习"
              style={styles.button}
              onPress={() => globalRouter.push('studyDetail', { course_id: courseId, title })}
            />
          ) : (
            <PictureButton
              source={globalImages.module_Project_GetCourseBtn}
              name="领取课程"
              style={styles.button}
              onPress={getCourse}
            />
          )}
        </View>
      </LoadDataContainerView>
    </>,
  );
});

/**
 * In a heading only `title` may shrink: a long one is cut to its line, and `part` keeps its full
 * width.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  heading: { height: 40, paddingHorizontal: 15, flexDirection: 'row', alignItems: 'center' },
  mark: { width: 4, height: 16, marginRight: 8, borderRadius: 2, backgroundColor: globalColors.mainColor },
  text: { fontSize: 15, fontWeight: 'bold', color: globalColors.titleColor },
  title: { flexShrink: 1 },
  part: { flexShrink: 0 },
  video: { height: 250 },
  footer: {
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    backgroundColor: 'white',
    boxShadow: '0 -2px 6px rgba(0,0,0,0.06)',
  },
  button: { width: 150, height: 43 },
});
