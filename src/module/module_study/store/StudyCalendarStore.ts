import { Latest } from '@common/helper/load/Latest';
import { listOf } from '@common/helper/load/listOf';
import { monthStart, today } from '@common/view/calendar/days';
import { observable, observableRef } from 'mobx';

/** Whose lessons a calendar shows. */
export interface LessonSource {
  /** The days with lessons, like 2027-01-31: at least those of this month, 2027-01. */
  days(month: string): Promise<string[]>;
  /** The lessons of the day that holds this moment, in seconds. */
  lessons(time: number): Promise<object[]>;
}

/** The chosen day of a calendar, and the days that have lessons. */
export class StudyCalendarStore {
  /** Nothing for today, whichever day that is by now. */
  @observable private accessor chosen: string | undefined;
  @observableRef accessor markedDays: string[] = [];
  /** Done when these are there, or will not come. */
  marked?: Promise<void>;
  private marking = new Latest();

  constructor(readonly source: LessonSource) {
    this.renew();
  }

  get selectDate() {
    return this.chosen ?? today();
  }

  choose(day: string) {
    const isSameMonth = monthStart(day) === monthStart(this.selectDate);
    this.chosen = day === today() ? undefined : day;
    if (!isSameMonth) this.renew();
  }

  renew() {
    const month = this.selectDate.slice(0, 7);
    this.marked = this.marking.run(
      () => this.source.days(month),
      (days) => {
        this.markedDays = listOf(days);
      },
    );
  }
}
