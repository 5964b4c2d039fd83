/*
 * A MobX record whose changed fields redraw the observers reading them.
 */
import { observable } from 'mobx';

export class TestBean {
  @observable accessor id = 0;
  @observable accessor name = '';
  @observable accessor age = 0;

  testAddAge() {
    return this.age + 10;
  }
}
