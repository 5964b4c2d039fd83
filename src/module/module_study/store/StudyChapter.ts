import { observable } from 'mobx';
import type { StudyPeriodBean } from '../bean/StudyDetailBean';

/** A chapter of the lesson page; where a course has none, one without a title holds all lessons. */
export class StudyChapter {
  @observable accessor isExpand: boolean;

  constructor(
    readonly title: string,
    readonly child: StudyPeriodBean[],
    isExpand: boolean,
  ) {
    this.isExpand = isExpand;
  }

  /** The lessons that are shown. */
  get data() {
    return this.isExpand ? this.child : [];
  }

  toggle() {
    this.isExpand = !this.isExpand;
  }

  has(lesson: number) {
    return this.child.some(({ id }) => id === lesson);
  }
}

/** What follows a lesson among those that are shown; after the last one the first. */
export function getNextPlayItem(chapters: StudyChapter[], lesson: number): StudyPeriodBean | undefined {
  const at = Math.max(
    chapters.findIndex((chapter) => chapter.has(lesson)),
    0,
  );
  const shown = chapters[at]?.data ?? [];
  const next = shown.findIndex(({ id }) => id === lesson) + 1;
  if (!shown.length || next < shown.length) return shown[next];
  return chapters[(at + 1) % chapters.length].data[0];
}
