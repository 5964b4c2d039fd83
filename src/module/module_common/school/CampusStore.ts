import { observable } from 'mobx';
import { CampusBean } from './CampusBean';

/** The schools, and the one that every request is made for. */
export class CampusStore {
  @observable accessor campusList: CampusBean[] = [];
  @observable accessor currentSchool: CampusBean | undefined = new CampusBean();
  @observable accessor registerCurrentSchool = new CampusBean();
  isSingleSchool = true;

  getSchoolId(): number {
    return this.currentSchool?.id || 0;
  }

  clearLocalSchool() {}

  async loadCampusList() {}

  setCurrentSchool(_school?: CampusBean) {}

  setCurrentSchoolById(_id: number) {}
}
