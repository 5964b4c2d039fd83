/*
 * Loads and holds what a course page shows. The page calls init, then loadData, then hands the
 * pair that loadData resolves to over to setData. Only the course and its group offer are part of
 * that pair; the other requests start alongside, write their own fields through the setters when
 * they answer, and are remembered in sides. setData fills the head of the page, asks for the open
 * groups, and marks the rest complete once everything has settled or PATIENCE has run out.
 */
import { VipInfoBean } from '@common/bean/vipBeans';
import type { CommissionInfoBean } from '@common/distribute/distributeBeans';
import { isOffShelf } from '@common/enum/CourseStatus';
import { isFace } from '@common/enum/CourseType';
import { warn } from '@common/helper/failure/warn';
import { listOf } from '@common/helper/load/listOf';
import { mapRecord, mapRecords } from '@common/helper/load/mapRecord';
import { wait } from '@common/helper/value/wait';
import type { ScreenProps } from '@common/navigation/routes';
import { Gone, orGone } from '@common/network/failures';
import { TimeManager } from '@common/network/TimeManager';
import { CertificateBean } from '@feature/certificate/bean/CertificateBean';
import type { CouponBean } from '@feature/coupon/bean/CouponBean';
import { GroupApi } from '@feature/group/api/GroupApi';
import type { OpenGroup } from '@feature/group/bean/groupRecords';
import { SpellGroupInfoBean } from '@feature/group/bean/SpellGroupInfoBean';
import type { CourseExam } from '@feature/practise/bean/examRecords';
import { StudyApi } from '@feature/study/api/StudyApi';
import { action, observable, observableRef } from 'mobx';
import { CourseApi, type UnionDiscount } from '../api/CourseApi';
import { CourseDetailInfo } from '../bean/CourseDetailInfo';
import { CourseDetailResponse, type CourseTeacher } from '../bean/CourseDetailResponse';
import { ChapterBean, PeriodBean } from '../bean/outlineBeans';
import { CourseHelper } from './CourseHelper';

const MISSING = '商品不存在';
/** How long what stands below the head waits for replies that are late, in milliseconds. */
const PATIENCE = 3000;

/** Everything that a course's page shows. */
export class CourseDetailStore {
  /**
   * Starts as an empty bean, so isShowGroup and isShowPage can be asked before the first reply.
   */
  @observableRef accessor courseInfo = new CourseDetailInfo();
  @observableRef accessor groupInfo = new SpellGroupInfoBean();
  @observableRef accessor teachers: CourseTeacher[] = [];
  @observableRef accessor couponList: CouponBean[] = [];
  /** What it earns who recommends the course. */
  @observableRef accessor distribute: CommissionInfoBean | undefined;
  @observableRef accessor unionInfoArr: UnionDiscount[] = [];
  @observableRef accessor packageArr: { id: number; package_name: string }[] = [];
  /** What the course awards. */
  @observableRef accessor certificates: CertificateBean[] = [];
  @observableRef accessor examList: CourseExam[] = [];
  /** The groups that one can join. */
  @observableRef accessor groupJoinBeans: OpenGroup[] = [];
  /** The outline: chapters, or lessons where the course has none. */
  @observableRef accessor chapterOutlineData: ChapterBean[] = [];
  /**
   * At most one of the two outlines has entries, because setOutline empties the one that does not
   * apply.
   */
  @observableRef accessor periodOutlineData: PeriodBean[] = [];
  @observableRef accessor vipUserInfo = new VipInfoBean();
  /** What stands below the head can show: earlier, the sections that are still to come would push it away. */
  @observable accessor isComplete = false;
  /**
   * Goes out with the course request, so init has to run before loadData for a promoter to be part
   * of it.
   */
  promoter_id = 0;
  /**
   * The side requests of the latest loadData. They come from allSettled, so waiting for them
   * cannot throw.
   */
  private sides?: Promise<unknown>;

  constructor(readonly courseId: number) {}

  /**
   * Returns the store, so that it can be created and set up in one expression.
   */
  init(screen: ScreenProps<'courseDetail'>) {
    const { promoter_id = 0, distribute_uid } = globalRouter.getParams(screen);
    this.promoter_id = promoter_id;
    globalStore.distributeStore.noteInviter(distribute_uid);
    return this;
  }

  /** The course and its offer to groups; whatever else the page shows follows by itself. */
  loadData() {
    const id = this.courseId;
    // What cannot be loaded keeps what it showed.
    this.sides = Promise.allSettled([
      CourseApi.coursePackageList(id).then((list) => this.setPackageArr(listOf(list))),
      CourseApi.unionDiscount(id).then((list) => this.setUnionInfoArr(listOf(list))),
      CourseApi.courseChapter(id).then((outline) => this.setOutline(listOf(outline))),
      CourseApi.getCourseCertificate(id).then((list) => this.setCertificates(mapRecords(CertificateBean, list))),
      StudyApi.getExaminationListInfo(id).then((list) => this.setExamList(listOf(list))),
      CourseApi.vipInfo().then((info) => this.setVipUserInfo(mapRecord(VipInfoBean, info))),
    ]);
    // Unlike the side requests, a failure of either of these two rejects the whole load. The order
    // of the pair is the one that setData takes apart.
    return Promise.all([orGone(CourseApi.courseDetail(id, this.promoter_id), MISSING), CourseApi.spellGroupInfo(id)]);
  }

  @action setData([detail, group]: Awaited<ReturnType<CourseDetailStore['loadData']>>) {
    const { info, teachers, couponList, distribute_item } = mapRecord(CourseDetailResponse, detail);
    const course = mapRecord(CourseDetailInfo, info);
    // Thrown before the first field is written, so a reply without a course leaves an earlier one
    // on show.
    if (!course.id) throw new Gone(MISSING);
    this.courseInfo = course;
    this.teachers = teachers;
    this.couponList = couponList;
    this.distribute = distribute_item;
    this.groupInfo = mapRecord(SpellGroupInfoBean, group);
    // Has to follow the assignments above: loadGroupJoinInfo reads courseInfo and groupInfo as
    // soon as it is called.
    const answers = Promise.allSettled([this.sides, this.loadGroupJoinInfo()]);
    // Not awaited, so the head shows at once. If all replies are there after 400 ms, the rest
    // shows then; if one takes 5 seconds, the rest shows after 3, and the late reply still fills
    // its field when it comes.
    Promise.race([answers, wait(PATIENCE)]).then(() => this.setComplete());
  }

  isShowGroup() {
    return CourseHelper.isShowGroup(this.courseInfo, this.groupInfo);
  }

  /** Whether the course is off the shelf for this user. */
  isShowPage() {
    // For a course off the shelf, who has not bought it gets true at once, and a buyer only where
    // is_go_to_study is 0.
    const { status, is_go_to_study } = this.courseInfo;
    return isOffShelf(status) && (!this.courseInfo.isBuy() || is_go_to_study === 0);
  }

  /** Whether there is a lesson to try. */
  isAudition() {
    // Puts the lessons of both kinds of outline into one list, so it works with and without
    // chapters. Face-to-face lessons do not count even if they are marked for trying.
    const lessons = [...this.periodOutlineData, ...this.chapterOutlineData.flatMap(({ child }) => child)];
    return lessons.some(({ is_try_see, course_type }) => is_try_see && !isFace(course_type));
  }

  isVipUser() {
    // The end is compared in seconds with the server's time, not the device's clock. A membership
    // that ends in this very second still counts.
    const { vip_id, end_at } = this.vipUserInfo;
    return vip_id !== 0 && end_at >= TimeManager.getInstance().getServerTimeSec();
  }

  setUnionInfoArr(list: UnionDiscount[]) {
    this.unionInfoArr = list;
  }

  setCertificates(list: CertificateBean[]) {
    this.certificates = list;
  }

  setExamList(list: CourseExam[]) {
    this.examList = list;
  }

  setPackageArr(list: CourseDetailStore['packageArr']) {
    this.packageArr = list;
  }

  setVipUserInfo(info: VipInfoBean) {
    this.vipUserInfo = info;
  }

  /**
   * Nothing in this class sets it back to false, so a reload does not hide what already stands
   * there.
   */
  private setComplete() {
    this.isComplete = true;
  }

  @action private setOutline(outline: object[]) {
    // An empty reply keeps the earlier outline, and the look at the first entry below needs at
    // least one.
    if (outline.length === 0) return;
    // Gives each lesson its place in its own list and the place of its chapter, both from 0. The
    // second lesson of the third chapter gets index 1 and parentIndex 2; without chapters
    // parentIndex stays 0.
    const lessonsOf = (list: unknown, parentIndex = 0) =>
      mapRecords(PeriodBean, list).map((lesson, index) => Object.assign(lesson, { index, parentIndex }));
    // The first entry decides for the whole list: chapters carry a child field, bare lessons do
    // not.
    const hasChapters = 'child' in outline[0];
    this.periodOutlineData = hasChapters ? [] : lessonsOf(outline);
    this.chapterOutlineData = hasChapters
      ? mapRecords(ChapterBean, outline).map((chapter, place) =>
          Object.assign(chapter, { child: lessonsOf(chapter.child, place) }),
        )
      : [];
  }

  private async loadGroupJoinInfo() {
    // Asked before the request, to spare it where no groups show, and again after it, because
    // courseInfo and groupInfo can be replaced during the wait.
    const groups = this.isShowGroup()
      ? await GroupApi.spellGroupJoin(this.groupInfo.id).catch(warn('no open groups'))
      : undefined;
    // Who has bought the course meanwhile must not be asked to join a group, and pay again.
    this.groupJoinBeans = this.isShowGroup() ? listOf(groups?.list) : [];
  }
}
