import { observable } from 'mobx';

export class MobxTestStore {
  @observable accessor data = { num: 1 };
  private timer?: ReturnType<typeof setInterval>;

  setTime() {
    this.timer = setInterval(() => this.changeNum(), 1000);
  }

  changeNum() {
    this.data.num += 1;
  }

  clearTime() {
    clearInterval(this.timer);
  }
}
