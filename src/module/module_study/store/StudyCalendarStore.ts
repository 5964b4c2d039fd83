import { Latest } from '@common/helper/Latest';
import { listOf } from '@common/helper/listOf';
import { mapRecords } from '@common/helper/mapRecord';
import { wordsOf } from '@common/network/failures';
import { monthStart, secondsOf, today } from '@common/view/calendar/days';
import { LoadState } from '@common/view/state/LoadState';
import { action, observable, observableRef } from 'mobx';
import { CalendarLesson } from '../bean/CalendarLesson';

/** Whose lessons a calendar shows. */
export interface LessonSource {
  /** The days with lessons, like 2027-01-31: at least those of this month, 2027-01. */
  days(month: string): Promise<string[]>;
  /** The lessons of the day that holds this moment, in seconds. */
  lessons(time: number): Promise<object[]>;
}

/** The chosen day of a calendar, and its lessons. */
export class StudyCalendarStore {
  /** Nothing for today, whichever day that is by now. */
  @observable private accessor chosen: string | undefined;
  @observableRef accessor markedDays: string[] = [];
  @observableRef accessor lessons: CalendarLesson[] = [];
  @observable accessor loadState = LoadState.Loading;
  refusal?: string;
  private marking = new Latest();
  private loading = new Latest();

  constructor(private source: LessonSource) {}

  get selectDate() {
    return this.chosen ?? today();
  }

  @action choose(day: string) {
    const isSameMonth = monthStart(day) === monthStart(this.selectDate);
    this.chosen = day === today() ? undefined : day;
    this.loadState = LoadState.Loading;
    if (!isSameMonth) this.loadMarks();
    return this.loadLessons();
  }

  /** Loads the days and the lessons again, which stand meanwhile. */
  renew() {
    this.loadMarks();
    return this.loadLessons();
  }

  @action retry() {
    this.loadState = LoadState.Loading;
    return this.renew();
  }

  private loadMarks() {
    const month = this.selectDate.slice(0, 7);
    this.marking.run(
      () => this.source.days(month),
      (days) => {
        this.markedDays = listOf(days);
      },
    );
  }

  private loadLessons() {
    const time = secondsOf(this.selectDate);
    return this.loading.run(
      () => this.source.lessons(time),
      (lessons) => {
        this.lessons = mapRecords(CalendarLesson, lessons);
        this.loadState = this.lessons.length > 0 ? LoadState.Finish : LoadState.Empty;
      },
      (failure) => {
        this.refusal = wordsOf(failure);
        // What is known of the day stays.
        if (this.loadState === LoadState.Loading) this.loadState = LoadState.Error;
      },
    );
  }
}
