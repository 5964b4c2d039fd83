import { showFailure } from '@common/helper/failure/showFailure';
import { keepForVisit, keptForVisit } from '@common/helper/keep/visitNotes';
import { notePage } from '@common/helper/page/notePage';
import { Once } from '@common/helper/send/Once';
import { isMobile } from '@common/login/InputCheckHelper';
import { observable } from 'mobx';
import { Project_pageApi } from '../api/Project_pageApi';

/** Somebody who wants advice for his exam. */
export class LeadStore {
  @observable accessor name = '';
  @observable accessor marjor = '';
  @observable accessor phone = '';
  /** 0: he takes the exam this year; 1: the next. */
  @observable accessor isThisYear = 0;
  /** Whether he has agreed to what becomes of his data. */
  @observable accessor isAgreed = false;
  readonly sending = new Once();

  constructor() {
    Object.assign(this, keptForVisit('lead'));
  }

  /** Before a browser goes to another page: on the way back it loads this one anew. */
  keep() {
    const { name, marjor, phone, isThisYear, isAgreed } = this;
    keepForVisit('lead', { name, marjor, phone, isThisYear, isAgreed });
  }

  /** `done`: what follows on the page once the school knows. */
  send(done: () => void) {
    const fault = this.getFault();
    if (fault) return showToast(fault);
    const isHere = notePage();
    const send = async () => {
      const year = this.isThisYear === 0 ? '23' : '24';
      await Project_pageApi.addActivity(this.name, this.marjor, this.phone, year);
      if (isHere()) done();
    };
    this.sending.run(send).catch(showFailure);
  }

  private getFault() {
    if (!this.name) return '请输入姓名！';
    if (!this.marjor) return '请输入专业！';
    if (!isMobile(this.phone)) return '请输入手机号！';
    return this.isAgreed ? '' : '请输入同意隐私条例';
  }
}
