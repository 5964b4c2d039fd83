import { MainApi } from '@common/api/MainApi';
import { BannerBean } from '@common/bean/mainBeans';
import { mapRecord, mapRecords } from '@common/helper/load/mapRecord';
import { ClockinApi } from '@feature/clockin/api/ClockinApi';
import { CourseApi } from '@feature/course/api/CourseApi';
import { CourseDetailInfo } from '@feature/course/bean/CourseDetailInfo';
import { StudyApi } from '@feature/study/api/StudyApi';
import { observable, observableRef } from 'mobx';
import { Project_pageApi } from '../api/Project_pageApi';
import type { BookCourse } from './bookCourses';

/** What the page of a book's course shows. */
export class ProjectPageStore {
  @observable accessor banner: BannerBean[] = [];
  @observable accessor title = '';
  /** The video that introduces the course; 0 for none. */
  @observable accessor vid = 0;
  @observable accessor token = '';
  @observableRef accessor course = new CourseDetailInfo();
  /** The picture of the study group's code. */
  @observable accessor codeImg = '';

  /** Every part shows as far as it came: without the others the page is still good for something. */
  async loadBook({ cid, title, vid }: BookCourse) {
    this.title = title;
    this.vid = vid;
    await Promise.allSettled([this.loadToken(), this.loadBanner(), this.loadCode(cid), this.loadCourse(cid)]);
  }

  /** A page that the school has set up: without its course there is none. */
  async loadTopic(id: number) {
    const { course_name, video_id, course_id, course } = await Project_pageApi.getCourseById(id);
    this.title = course_name;
    this.vid = Number(video_id) || 0;
    this.course = mapRecord(CourseDetailInfo, course.info);
    this.loadCode(course_id).catch(() => undefined);
    await Promise.all([this.vid && this.loadToken(), this.loadBanner()]);
  }

  private async loadToken() {
    this.token = (await ClockinApi.getVideoToken(this.vid)).token;
  }

  private async loadBanner() {
    this.banner = mapRecords(BannerBean, await MainApi.getBanner());
  }

  private async loadCourse(id: number) {
    this.course = mapRecord(CourseDetailInfo, (await CourseApi.courseDetail(id))?.info);
  }

  private async loadCode(courseId: number) {
    if (!globalStore.accountStore.isLogin) return;
    this.codeImg = (await StudyApi.getStudyCourseQrcode(courseId)).code_img ?? '';
  }
}
