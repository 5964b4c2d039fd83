import { CourseTypeEnum } from '@common/enum/CourseType';
import {
  MY_STUDY_COURSE_TYPE_EXPIRE,
  MY_STUDY_COURSE_TYPE_HIDE,
  MY_STUDY_COURSE_TYPE_OPEN,
} from '@common/enum/StudyConstants';
import { observableRef } from 'mobx';
import { StudyApi, type StudyListKind } from '../api/StudyApi';
import type { CourseList } from '../bean/CourseList';

/** In milliseconds. Later, a course may have come or gone since the question was sent. */
const AT_ONCE = 100;

/** The three lists of my courses, by the number that addresses use. */
const lists: Record<number, { kind: StudyListKind; title: string }> = {
  [MY_STUDY_COURSE_TYPE_OPEN]: { kind: 'open', title: 'my_study' },
  [MY_STUDY_COURSE_TYPE_HIDE]: { kind: 'hidden', title: 'hide_study_done' },
  [MY_STUDY_COURSE_TYPE_EXPIRE]: { kind: 'expire', title: 'expire_study_done' },
};

export interface StudyTab {
  num: number;
  title: string;
  /** A `CourseTypeEnum`. */
  type: number;
}

export class StudyStore {
  /** One tab for each type of course that the student has. */
  @observableRef accessor tabs: StudyTab[] = [];
  /** Of the tab in front, which stays there when the courses load again. */
  chosenType = 0;

  private underWay?: { since: number; reply: ReturnType<typeof StudyApi.getMyStudyTabs> };
  /** Has the courses of the first tab already, which is about to be drawn. */
  private firstReply?: Awaited<ReturnType<typeof StudyApi.getMyStudyTabs>>;

  constructor(readonly type = MY_STUDY_COURSE_TYPE_OPEN) {}

  getPramaterType() {
    return (lists[this.type] ?? lists[MY_STUDY_COURSE_TYPE_OPEN]).kind;
  }

  getTitle() {
    return (lists[this.type] ?? lists[MY_STUDY_COURSE_TYPE_OPEN]).title.itn();
  }

  chosenPage() {
    return Math.max(
      this.tabs.findIndex(({ type }) => type === this.chosenType),
      0,
    );
  }

  loadMyStudyTabs() {
    const since = performance.now();
    if (!this.underWay || since - this.underWay.since > AT_ONCE) {
      const reply = StudyApi.getMyStudyTabs(this.getPramaterType()).finally(() => {
        this.underWay = undefined;
      });
      this.underWay = { since, reply };
    }
    return this.underWay.reply;
  }

  /** The tabs come with the video courses: for whoever comes back, both are asked for at once. */
  async loadCourses(type: number): Promise<{ courseList?: Partial<CourseList>[] }> {
    if (type !== CourseTypeEnum.VIDEO_CLASS) return StudyApi.getMyStudyList(type, this.getPramaterType());
    const { firstReply } = this;
    this.firstReply = undefined;
    return firstReply ?? this.loadMyStudyTabs();
  }

  _handleMyStudyTabDatas(reply: Awaited<ReturnType<typeof StudyApi.getMyStudyTabs>>) {
    const { typeNum = [] } = reply;
    const isFirst = this.tabs.length === 0;
    this.tabs = typeNum.filter(({ num }) => num > 0).map(({ name, num, type }) => ({ num, title: name, type }));
    if (isFirst && this.tabs[0]?.type === CourseTypeEnum.VIDEO_CLASS) this.firstReply = reply;
    return this.tabs;
  }
}
