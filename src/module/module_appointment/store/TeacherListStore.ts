import { formatDate } from '@common/helper/value/date';
import { action, observable, observableRef, reaction } from 'mobx';
import type { AppointmentStore } from './AppointmentStore';

export enum Panel {
  NONE = 0,
  TIME = 1,
  CONDITIONS = 2,
}

export type Id = number | string;

/** Something that teachers can be chosen by, such as the grade. */
interface ConditionGroup {
  title: string;
  options: { id: Id; title: string }[];
  chosen?: Id;
  choose(id: Id): void;
}

/** As 08:30, or empty. */
export const ANY_TIME = { startTime: '', endTime: '' };

/** Which teachers a list shows: those of a name, or those who are free at a time and fit conditions. */
export abstract class TeacherListStore<Query extends object> {
  @observable accessor checkedActive = Panel.NONE;
  @observableRef accessor studyTime = ANY_TIME;
  /** What the list was asked for: choices count from the next search on. */
  @observableRef accessor query: Query | undefined;
  /** Searches so far: each shows its teachers anew. */
  @observable accessor searches = 0;
  private readonly stopFollowing: () => void;

  constructor(private readonly names: AppointmentStore) {
    this.stopFollowing = reaction(
      () => names.searchText,
      (text) => text && this.search(),
    );
  }

  abstract get conditions(): ConditionGroup[];
  protected abstract getParams(teacher_name: string): Query;
  protected abstract resetTime(): void;
  protected abstract resetConditions(): void;

  get searchText() {
    return this.names.searchText;
  }

  /** Opens a panel, or closes it when it is open. */
  setActive(panel: Panel) {
    this.checkedActive = panel === this.checkedActive ? Panel.NONE : panel;
  }

  setTime(end: keyof typeof ANY_TIME, time: Date) {
    this.studyTime = { ...this.studyTime, [end]: formatDate(time.getTime(), 'hh:mm') };
  }

  @action search() {
    this.query = this.getParams(this.searchText);
    this.searches++;
    this.checkedActive = Panel.NONE;
  }

  /** The choices take the place of a name. */
  @action confirm() {
    this.names.resetSearchText();
    this.search();
  }

  /** Forgets the choices of the open panel. */
  @action reset() {
    if (this.checkedActive === Panel.TIME) this.resetTime();
    else this.resetConditions();
    this.names.resetSearchText();
    this.search();
  }

  dispose() {
    this.stopFollowing();
    this.names.resetSearchText();
  }
}
