/*
 * Holds the form for a paper the student puts together, and sends it. init may fill the form from
 * the last rule and fetches how many questions there are. onNextStep checks the form, then submits
 * a random paper at once or opens the dialog where counts are chosen. onSubmit checks again, adds
 * the paper and replaces the page with its questions. The counts are tied to source and type, so a
 * change of either has them fetched anew.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { mapRecord } from '@common/helper/load/mapRecord';
import { notePage } from '@common/helper/page/notePage';
import { Once } from '@common/helper/send/Once';
import { observable, observableRef } from 'mobx';
import { PractiseApi } from '../api/PractiseApi';

/** How a paper is made up. */
export enum FreeDomFormTypeEnum {
  Random = 1,
  DefinedQuesCount = 2,
  DefinedQuesTypeCount = 3,
}

/** The types of questions, by the server's names. */
const questionNames = {
  signalChoice: '单选题',
  judge: '判断题',
  multiChoice: '多选题',
  indefiniteChoice: '不定项选择题',
  blank: '填空题',
  shortAnswer: '简答题',
  material: '材料题',
};

class QuesInfoBean {
  count = 0;
  /** How many questions there are of each type. */
  question_count_detail: Record<string, number> = {};
}

/** How the student put the last paper together. */
class RuleDataBean {
  /**
   * 1 stands for yes; onSubmit sends 2 for no.
   */
  is_remember = 1;
  question_custom: Record<string, number> = {};
  question_num = 0;
  source = 1;
  /** In seconds. */
  time = 0;
  type = FreeDomFormTypeEnum.Random;
}

/** How many questions are wanted, of a type or in all. */
export interface CountEntry {
  key: string;
  title: string;
  /**
   * The most that can be chosen here: the questions there are, but no more than MOST.
   */
  totalCount: number;
  count: number;
}

/**
 * Limits a single entry and also the sum of a paper, since several entries within the limit can
 * exceed it together.
 */
const MOST = 200;
const MOST_MINUTES = 180;
const TOTAL = 'total';

export class PractiseFreedomStore {
  @observableRef accessor quesInfo = new QuesInfoBean();
  @observableRef accessor form = {
    title: '',
    source: 1,
    /** In minutes, as typed. */
    time: '',
    type: FreeDomFormTypeEnum.Random,
    is_remember: true,
  };
  @observableRef accessor listType: CountEntry[] = [];
  /** The counts are being chosen. */
  @observable accessor showModal = false;
  readonly sending = new Once();
  /** The choice that the present counts belong to. */
  private counted = '';

  constructor(
    private readonly attr_val_id = '',
    private readonly useRule = 0,
  ) {}

  async init() {
    // Loaded again, it must not undo what the student has chosen since.
    if (this.counted) return;
    // The rule is fetched only if useRule is 1. Its title is not taken over, so the student still
    // has to type one.
    const rule = this.useRule === 1 ? mapRecord(RuleDataBean, await PractiseApi.getLastFreedRule()) : undefined;
    if (rule) {
      const { source, type, is_remember, time } = rule;
      // The server's seconds become minutes: 5400 gives '90'.
      this.form = { ...this.form, source, type, is_remember: is_remember === 1, time: String(time / 60) };
    }
    await this.count(rule);
  }

  setForm(change: Partial<PractiseFreedomStore['form']>) {
    // A new object is needed, because the reference is what is observed; changing a field in place
    // would go unnoticed.
    this.form = { ...this.form, ...change };
  }

  setTime(text: string) {
    // Text that is no number compares as false and stays as typed, for isComplete to refuse later.
    this.setForm({ time: Number(text) > MOST_MINUTES ? String(MOST_MINUTES) : text });
  }

  changeListType(key: string, count: number) {
    // Fractions are cut off, and negative or unreadable input becomes 0. With 200 available, 500
    // gives 200 and 2.9 gives 2.
    this.listType = this.listType.map((entry) =>
      entry.key === key ? { ...entry, count: Math.min(Math.max(Math.floor(count) || 0, 0), entry.totalCount) } : entry,
    );
  }

  get chosenCount() {
    return this.listType.reduce((sum, { count }) => sum + count, 0);
  }

  close() {
    this.showModal = false;
  }

  /**
   * Just what the counts depend on, such as '3/3'. Title and time are left out, so editing them
   * keeps the numbers chosen.
   */
  private get choice() {
    return `${this.form.source}/${this.form.type}`;
  }

  /** Asks how many questions there are, and begins with the counts of a rule. */
  private async count(rule?: RuleDataBean) {
    // Read before the request, so that counted names the choice that was asked about even if the
    // form changes meanwhile. When the request fails, counted keeps its old value and the next try
    // asks again.
    const { choice } = this;
    const { source, type } = this.form;
    const info = await PractiseApi.getQuestionInfo({ source, attr_val_id: this.attr_val_id });
    this.quesInfo = mapRecord(QuesInfoBean, info);
    this.counted = choice;
    const there = this.quesInfo.question_count_detail;
    // Cuts the rule's wish to what is there: 9 wanted of 4 gives 4, and 500 wanted of 354 gives
    // 200.
    const entry = (key: string, title: string, number: number, wanted = 0): CountEntry => {
      const totalCount = Math.min(number, MOST);
      return { key, title, totalCount, count: Math.min(Number(wanted) || 0, totalCount) };
    };
    // One entry for each known type that has questions, in the order of questionNames.
    if (type === FreeDomFormTypeEnum.DefinedQuesTypeCount) {
      this.listType = Object.entries(questionNames)
        .filter(([key]) => Number(there[key]) > 0)
        .map(([key, title]) => entry(key, title, Number(there[key]), rule?.question_custom[key]));
    } else {
      // 350 judge and 4 blank questions add up to 354, which entry cuts to 200.
      const sum = Object.values(there).reduce((all, number) => all + Number(number), 0);
      this.listType = [entry(TOTAL, '试卷总量', sum, rule?.question_num)];
    }
  }

  private isComplete() {
    const { title, time } = this.form;
    if (title && /^\d+$/.test(time)) return true;
    showToast(title && time ? '答题时间只能填写整数' : '请填写完整');
    return false;
  }

  onNextStep() {
    if (!this.isComplete()) return;
    // A random paper has no counts to choose, so there is no dialog.
    if (this.form.type === FreeDomFormTypeEnum.Random) return this.onSubmit();
    const next = async () => {
      const { choice } = this;
      // Fetching again would reset the chosen numbers, so counts that still fit are kept.
      if (this.counted !== choice) await this.count();
      // Who has chosen anew meanwhile needs other counts.
      this.showModal = choice === this.choice;
    };
    return this.sending.run(next).catch(showFailure);
  }

  onSubmit() {
    const { type, is_remember, ...form } = this.form;
    const isCounted = type === FreeDomFormTypeEnum.DefinedQuesCount;
    if (!this.isComplete()) return;
    if (isCounted && this.chosenCount === 0) return showToast('请填写完整');
    // For a paper by types, 200 and 1 pass their own limits but fail here at 201.
    if (type !== FreeDomFormTypeEnum.Random && this.chosenCount > MOST) return showToast('题目数不能超过200');
    // Types left at 0 do not go into question_custom.
    const chosen = this.listType.filter(({ count }) => count > 0).map(({ key, count }) => [key, count]);
    const rule = {
      ...form,
      type,
      is_remember: is_remember ? 1 : 2,
      ...(isCounted && { question_num: this.chosenCount }),
      ...(type === FreeDomFormTypeEnum.DefinedQuesTypeCount && {
        question_custom: JSON.stringify(Object.fromEntries(chosen)),
      }),
    };
    const add = async () => {
      // Noted before the request: if the student has gone to another page by the time of the
      // answer, that page must not be replaced.
      const isHere = notePage();
      const freedom_rule_id = await PractiseApi.freedomAdd(rule);
      if (!isHere()) return;
      this.close();
      globalRouter.replace('practiseFreedomQuestion', { freedom_rule_id, attr_val_id: this.attr_val_id });
    };
    return this.sending.run(add).catch(showFailure);
  }
}
