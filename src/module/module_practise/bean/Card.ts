import { mapRecord, mapRecords } from '@common/helper/load/mapRecord';
import { observable, observableRef } from 'mobx';
import { ANSWERSTATUS, PracticeModeKeyENUM } from '../enum/practise';
import type { KeptAnswer } from '../run/KeptAnswer';

/** A question's place on the answer card. */
export class CardEntry {
  /** Its number in the run, from 1. */
  sort = 0;
  question_id = 0;
  section_id = 0;
  @observable accessor status: number = ANSWERSTATUS.NODONE;
  /** 1 while the student has marked it. */
  @observable accessor is_sign = 0;
  is_review = 0;
  /** While the run is answered: what the student has given, once the device knows it. */
  @observableRef accessor kept: KeptAnswer | undefined;

  get isOpen() {
    return this.kept ? this.kept.isOpen : this.status === ANSWERSTATUS.NODONE;
  }
}

/** A part of a paper; a card without parts has one that has no name. */
export interface CardSection {
  name: string;
  introduce: string;
  entries: CardEntry[];
}

class CardReply {
  list: { name?: string; introduce?: string; child?: object[] }[] = [];
  title = '';
  hw_name = '';
  mode = PracticeModeKeyENUM.EXAM;
  /** Longer than a character: the student can switch the mode. */
  practise_module = '1';
  /** Of a homework or exam. */
  end_time = 0;
  hw_status = 0;
  test_status = 0;
  score = 0;
  /** 2: its questions have scores. */
  is_set_score = 0;
}

/** The questions of a run, and how each of them stands. */
export class Card {
  readonly title: string;
  readonly sections: CardSection[];
  readonly entries: CardEntry[];
  @observable accessor mode: PracticeModeKeyENUM;
  readonly hasModes: boolean;
  readonly end_time: number;
  readonly hw_status: number;
  readonly test_status: number;
  readonly score: number;
  readonly hasScores: boolean;

  constructor(reply?: unknown) {
    const card = mapRecord(CardReply, reply);
    const isSectioned = card.list[0]?.name !== undefined;
    this.sections = isSectioned
      ? card.list.map(({ name = '', introduce = '', child }) => ({
          name,
          introduce,
          entries: mapRecords(CardEntry, child),
        }))
      : [{ name: '', introduce: '', entries: mapRecords(CardEntry, card.list) }];
    this.entries = this.sections.flatMap(({ entries }) => entries);
    this.title = card.hw_name || card.title;
    this.mode = card.mode;
    this.hasModes = card.practise_module.length > 1;
    this.end_time = card.end_time;
    this.hw_status = card.hw_status;
    this.test_status = card.test_status;
    this.score = card.score;
    this.hasScores = card.is_set_score === 2;
  }

  sectionOf(entry?: CardEntry) {
    return this.sections.find(({ entries }) => entries.some((other) => other === entry));
  }

  /** How many questions are still open. */
  get openCount() {
    return this.entries.filter(({ isOpen }) => isOpen).length;
  }
}
