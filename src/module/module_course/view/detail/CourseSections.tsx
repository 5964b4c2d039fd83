/*
 * Puts the sections of a course in order, from the cover to the comments, and ties up to four of
 * them to tabs. Cover, group header and head info show at once; the rest waits for
 * `store.isComplete`, with a loading view in its place. `tabsOf` supplies the titles both here and
 * to the page's tab bar, and a title's index in that list is what `PositionStore` gets for its
 * section. Both sides must therefore take their titles from that one function.
 */
import { isIOS } from '@common/style/device';
import { ImageExt, RichText, StyleSheet } from '@common/ui';
import { CommentTypeEnun } from '@common/view/comment/CommentBean';
import { CommentList } from '@common/view/comment/CommentList';
import { TitleContainer } from '@common/view/detail/TitleContainer';
import { COVER_HEIGHT, type PositionStore } from '@common/view/scroll/PositionStore';
import { LoadingView } from '@common/view/state/LoadingView';
import { CertificateStatus } from '@feature/certificate/bean/CertificateBean';
import { CertificateView } from '@feature/certificate/view/CertificateView';
import { GroupBuyHeader } from '@feature/group/view/GroupBuyHeader';
import { GroupJoinView } from '@feature/group/view/GroupJoinView';
import { GroupTheWay } from '@feature/group/view/GroupTheWay';
import { ExaminationListView } from '@feature/practise/view/exam/ExaminationListView';
import { observer } from 'mobx-react-lite';
import { CourseApi } from '../../api/CourseApi';
import type { CourseDetailStore } from '../../store/CourseDetailStore';
import { CourseActivity } from '../activity/CourseActivity';
import { CourseOutLineView } from '../outline/CourseOutLineView';
import { CourseHeadInfoView } from './CourseHeadInfoView';
import { CourseTeacherInfoView } from './CourseTeacherInfoView';

/**
 * The tab and its section must carry the very same text: `indexOf` compares exactly and gives -1
 * for a title that is not in the list.
 */
const CERTIFICATES = '课程证书';

/** The page shows the outline first. */
export const tabsOf = ({ certificates }: CourseDetailStore) => [
  '课程介绍',
  '课程目录',
  ...(certificates.length ? [CERTIFICATES] : []),
  '课程评价',
];

/** Of the fonts that the school's editor lists, iPhones take the first alone. */
const FONTS =
  '&quot;Helvetica Neue&quot;, Helvetica, &quot;PingFang SC&quot;, &quot;Hiragino Sans GB&quot;, &quot;Microsoft YaHei&quot;, 微软雅黑, Arial, sans-serif';
/**
 * The font list must match to the letter, entities and spaces included; HTML that names its fonts
 * otherwise passes unchanged, as all HTML does off iOS.
 */
const introductionOf = (html: string) => (isIOS() ? html.replace(FONTS, '&quot;Helvetica Neue&quot') : html);

interface CourseSectionsProps {
  store: CourseDetailStore;
  /**
   * Only `sectionProps` is taken from it here. Reading `opacity` or `tabIndex` would tie this
   * observer to them and render the whole page, rich text included, again and again during a
   * scroll.
   */
  position: PositionStore;
}

/** All that scrolls on a course's page. It reads nothing that changes while it does. */
export const CourseSections = observer(({ store, position }: CourseSectionsProps) => {
  const { courseInfo: course, groupInfo, vipUserInfo, certificates, examList } = store;
  // The index is looked up rather than written down because it shifts: the comments are tab 3 with
  // certificates and tab 2 without. It also differs from the order on the page, where 课程目录, index
  // 1, is drawn before 课程介绍, index 0.
  const tabs = tabsOf(store);
  /** Ties a section to its tab. */
  const section = (title: string) => ({ ...position.sectionProps(tabs.indexOf(title)), title });
  // Without exams or certificates their sections are left out, title included. The certificate tab
  // goes at the same time, since `tabsOf` tests the same length. Comments do not come from the
  // store: the list asks for them page by page through `onFetch`.
  return (
    <>
      <ImageExt source={{ uri: course.cover_img }} errorSource={globalImages.module_common_empty} style={cover} />
      <GroupBuyHeader isGoodsPage={false} />
      <CourseHeadInfoView vipName={vipUserInfo.name} hasCertificate={certificates.length > 0} />
      {store.isComplete ? (
        <>
          <CourseActivity
            courseData={course}
            couponData={store.couponList}
            packageData={store.packageArr}
            unionDisCountData={store.unionInfoArr}
          />
          <GroupJoinView
            data={store.groupJoinBeans}
            joinNumber={groupInfo.join_num}
            isShowGroup={groupInfo.canJoinHere()}
          />
          <GroupTheWay />
          <CourseOutLineView
            {...section('课程目录')}
            chapters={store.chapterOutlineData}
            periods={store.periodOutlineData}
          />
          <TitleContainer {...section('课程介绍')}>
            <RichText nodes={introductionOf(course.course_details)} htmlBackgroundColor="white" imgIsNeedPreview />
          </TitleContainer>
          <CourseTeacherInfoView teachers={store.teachers} />
          {examList.length > 0 && <ExaminationListView courseId={course.id} resData={examList} />}
          {certificates.length > 0 && (
            <TitleContainer {...section(CERTIFICATES)}>
              {certificates.map((certificate) => (
                <CertificateView
                  key={certificate.id}
                  data={certificate}
                  isObtain={globalStore.accountStore.isLogin}
                  isShowNotObtained={certificate.status === CertificateStatus.NOT_OBTAINED}
                />
              ))}
            </TitleContainer>
          )}
          <TitleContainer {...section('课程评价')}>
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

/**
 * The height comes from the module of `PositionStore`, so that picture and scroll logic agree on
 * where the cover ends. `as const` keeps '100%' a literal type, which a style's `width` asks for;
 * a plain `string` would not fit.
 */
const cover = { width: '100%', height: COVER_HEIGHT } as const;

/**
 * Keeps some room below the head while the other sections load.
 */
const styles = StyleSheet.create({ loading: { minHeight: 200 } });
