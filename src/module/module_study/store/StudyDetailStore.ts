/*
 * Loads one course and keeps what its page shows: the course, its chapters, the marked lesson, the
 * exams and the QR code. The store hands itself to its LessonPlayback, which reads the course and
 * chapters from here and marks lessons through it, so a press does nothing much until the detail
 * is loaded. A reload replaces course and chapters but keeps the student's place.
 */
import { isFace, isImgTxt } from '@common/enum/CourseType';
import { warn } from '@common/helper/failure/warn';
import { listOf } from '@common/helper/load/listOf';
import { mapRecord, mapRecords } from '@common/helper/load/mapRecord';
import type { RouteParams } from '@common/navigation/routes';
import { orGone } from '@common/network/failures';
import type { CourseExam } from '@feature/practise/bean/examRecords';
import { action, observable, observableRef } from 'mobx';
import { StudyApi } from '../api/StudyApi';
import { StudyCourseInfoBean } from '../bean/StudyCourseInfoBean';
import { StudyDetailBean, StudyPeriodBean } from '../bean/StudyDetailBean';
import { LessonPlayback } from './LessonPlayback';
import { StudyChapter } from './StudyChapter';

/** About as many as a phone shows at once. */
const LINES_IN_SIGHT = 8;

/** A course that is being studied, and its lessons. */
export class StudyDetailStore {
  readonly courseId: number;
  readonly title: string;
  readonly isClassCourse: boolean;
  readonly classId: number;
  /**
   * Only a new object is noticed here; changing a field inside the old one would not redraw
   * anything.
   */
  @observableRef accessor courseInfo: StudyCourseInfoBean | undefined;
  @observableRef accessor studyListData: StudyChapter[] = [];
  @observableRef accessor examList: CourseExam[] = [];
  @observableRef accessor courseQrcodeInfo: { code_title?: string; code_img?: string } = {};
  /** The lesson that was pressed last, which the list marks. */
  @observable accessor selectedId = 0;
  /**
   * Made before the constructor's body runs, so LessonPlayback must not read `courseId` or the
   * other route values in its own constructor.
   */
  readonly playback = new LessonPlayback(this);

  constructor({ course_id = 0, title = '', isClassCourse = false, class_id = 0 }: Partial<RouteParams['studyDetail']>) {
    this.courseId = course_id;
    this.title = title;
    this.isClassCourse = isClassCourse;
    this.classId = class_id;
  }

  async requestStudyDetailDatas() {
    this.loadSurroundings();
    return this.setData(await this.loadDetail());
  }

  async loadDetail() {
    const detail = this.isClassCourse
      ? this.loadClassCourse()
      : orGone(StudyApi.getMyStudyDetail(this.courseId), '课程不存在');
    return mapRecord(StudyDetailBean, await detail);
  }

  /** The lessons wait for nothing that stands around them. */
  private loadSurroundings() {
    // The failure handler is the second argument of `then`, so it covers the request alone and not
    // an error in the first handler.
    StudyApi.getStudyCourseQrcode(this.courseId).then((qrcode) => {
      this.courseQrcodeInfo = qrcode ?? {};
    }, warn('the QR code is missing'));
    if (this.isClassCourse) return;
    StudyApi.getExaminationListInfo(this.courseId).then((exams) => {
      this.examList = listOf(exams);
    }, warn('no exams'));
  }

  private async loadClassCourse() {
    type Row = { course_basis_id: number; course_title: string };
    const courses = await StudyApi.getMyClassCourse<Row>(this.classId);
    // The id may come as text, hence the conversion: '5' finds the course 5. Without a match the
    // result is undefined.
    const own = courses?.find(({ course_basis_id }) => Number(course_basis_id) === this.courseId);
    return own && { ...own, course: { ...own, course_id: own.course_basis_id, title: own.course_title } };
  }

  /**
   * One action, so that observers never see the new course beside the old chapters.
   */
  @action private setData(detail: StudyDetailBean) {
    this.courseInfo = checkEmpty(detail.course) ? undefined : mapRecord(StudyCourseInfoBean, detail.course);
    // Loaded again, it leaves the student at his lesson, and the chapters as he has opened them.
    this.playback.lastStudyChapterId ||= detail.lastStudyChapterId;
    // Has to be set before the chapters are built, because the chapter of this lesson opens.
    this.selectedId ||= detail.lastStudyChapterId;
    const chapters = detail.chapter.map(({ title, child }) => ({ title, child: mapRecords(StudyPeriodBean, child) }));
    // Lessons without chapters take precedence and become a single open chapter.
    this.studyListData = detail.periods.length
      ? [new StudyChapter('', mapRecords(StudyPeriodBean, detail.periods), true)]
      : chapters.map(({ title, child }, index) => {
          const isLast = index === chapters.length - 1 && child.length > 0;
          const isOpen = isLast || child.some(({ id }) => id === this.selectedId);
          // Without a title nobody could open it.
          const name = title || (chapters.length > 1 ? `第${index + 1}章` : '');
          // `studyListData` still holds the old list here, so a reload keeps each chapter open or
          // closed by its position. On the first load, with three chapters and the marked lesson
          // in the first, the first and the third open.
          return new StudyChapter(name, child, this.studyListData[index]?.isExpand ?? isOpen);
        });
    return { sections: this.studyListData, certificates: detail.cert };
  }

  get isChapterOutline() {
    return this.studyListData.some(({ title }) => title !== '');
  }

  /** The line that stands at the top when the page opens: in a long list the one above the last studied lesson. */
  firstLine() {
    const lines = this.studyListData.flatMap(({ data }) => [0, ...data.map(({ id }) => id)]);
    const line = lines.indexOf(this.playback.lastStudyChapterId || -1);
    return line > LINES_IN_SIGHT ? line - 1 : 0;
  }

  showProgressView() {
    const type = this.courseInfo?.course_type;
    // Stays false until the course is loaded.
    return type !== undefined && !isFace(type) && !isImgTxt(type);
  }

  setCourseInfo(change: Partial<StudyCourseInfoBean>) {
    // Copies into a new bean, because only a changed reference reaches the observers; fields in
    // `change` win over the old ones.
    this.courseInfo = Object.assign(new StudyCourseInfoBean(), this.courseInfo, change);
  }

  handleChapterSelectedDatas(lesson: StudyPeriodBean) {
    this.selectedId = lesson.id;
  }
}
