import {
  MY_STUDY_COURSE_TYPE_EXPIRE,
  MY_STUDY_COURSE_TYPE_HIDE,
  MY_STUDY_COURSE_TYPE_OPEN,
} from '@common/enum/StudyConstants';
import { observableRef } from 'mobx';
import { StudyApi, type StudyListKind } from '../api/StudyApi';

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
    return StudyApi.getMyStudyTabs(this.getPramaterType());
  }

  _handleMyStudyTabDatas({ typeNum = [] }: Awaited<ReturnType<typeof StudyApi.getMyStudyTabs>>) {
    this.tabs = typeNum.filter(({ num }) => num > 0).map(({ name, num, type }) => ({ num, title: name, type }));
    return this.tabs;
  }
}
