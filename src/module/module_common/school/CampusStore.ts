import { TaskStartManager, TaskTypeEnum } from '@common/app/TaskStartManager';
import { askLater } from '@common/helper/failure/tries';
import { warn } from '@common/helper/failure/warn';
import { listOf } from '@common/helper/load/listOf';
import { mapRecord } from '@common/helper/load/mapRecord';
import { quietly } from '@common/network/quietly';
import { StorageHelper } from '@common/storage/StorageHelper';
import { StorageKeyConstant } from '@common/storage/StorageKeyConstant';
import { observable } from 'mobx';
import { CampusApi, type ProvinceBean } from './CampusApi';
import { CampusBean } from './CampusBean';

const row = (fields: Partial<CampusBean>) => mapRecord(CampusBean, fields);

/** The schools, and the one that every request is made for. */
export class CampusStore {
  @observable accessor campusList: CampusBean[] = [];
  @observable accessor currentSchool: CampusBean | undefined = new CampusBean();
  /** What a new user chose to register with. */
  @observable accessor registerCurrentSchool = new CampusBean();
  /** Whoever comes back with a saved school begins without the list. */
  @observable accessor isListAwaited = false;
  private asking?: Promise<void>;
  /** From the moment the user is told so until he leaves it. */
  isClosedShown = false;

  constructor() {
    TaskStartManager.getInstance().addTask(() => this.task(), TaskTypeEnum.SCHOOL);
  }

  /** Settles the school before any other request: the saved one at once, else the first of the list. */
  async task() {
    const record = await StorageHelper.get<{ currentSchool?: unknown }>(StorageKeyConstant.SCHOOL);
    const saved = mapRecord(CampusBean, record?.currentSchool);
    // A second try leaves the user where he is.
    if (saved.id && !this.getSchoolId()) this.setCurrentSchool(saved);
    const list = this.needList();
    if (!this.getSchoolId()) return list;
    this.isListAwaited = true;
    list.catch(warn('the schools are missing')).finally(() => {
      this.isListAwaited = false;
    });
  }

  /** For what cannot go on without the list: waits for one that is under way, or asks again. */
  async needList() {
    if (this.campusList.length) return;
    this.asking ??= this.loadMissing().finally(() => {
      this.asking = undefined;
    });
    await this.asking;
  }

  private readonly loadLater = () => void quietly(() => this.needList()).catch(warn('the schools are missing'));

  /** Whoever has no school yet gets the first. A list that does not come is asked for again as soon as a page has loaded. */
  private async loadMissing() {
    try {
      await this.loadCampusList();
    } catch (failure) {
      askLater(this.loadLater);
      throw failure;
    }
    if (!this.getSchoolId()) this.setCurrentSchool(this.schools()[0]);
  }

  /** The school stays until the app closes; the next start chooses again. */
  clearLocalSchool() {
    StorageHelper.deleteItem(StorageKeyConstant.SCHOOL);
  }

  get isSingleSchool() {
    return this.schools().length <= 1;
  }

  getSchoolId(): number {
    return this.currentSchool?.id || 0;
  }

  async loadCampusList() {
    this.setCampusList(this.handleCampusList(await CampusApi.getCampusNav()));
  }

  /** Every province is followed by its cities, every city by its schools. */
  handleCampusList(provinces: ProvinceBean[]): CampusBean[] {
    return listOf(provinces).flatMap(({ province_name, city }) => [
      row({ value: province_name, type: 'province' }),
      ...listOf(city).flatMap(({ city_name, schools }) => [
        row({ value: city_name, type: 'city' }),
        ...listOf(schools).map(({ district_name, school_name, school_id }) =>
          row({ value: district_name, school: school_name, id: school_id, type: 'school' }),
        ),
      ]),
    ]);
  }

  setCampusList(list: CampusBean[]) {
    this.campusList = list;
  }

  getCampusList() {
    return this.campusList;
  }

  getCurrentSchool() {
    return this.currentSchool;
  }

  getRegisterCurrentSchool() {
    return this.registerCurrentSchool;
  }

  setRegisterCurrentSchool(school: CampusBean) {
    this.registerCurrentSchool = school;
  }

  setCurrentSchool(school?: CampusBean) {
    this.currentSchool = school;
    StorageHelper.save(StorageKeyConstant.SCHOOL, { currentSchool: school ?? null });
  }

  /** A school that the list lacks leaves the app without one, so that the server decides. */
  setCurrentSchoolById(id: number) {
    if (!this.currentSchool) return;
    this.setCurrentSchool(this.schools().find((school) => school.id === id) ?? { ...this.currentSchool, id: 0 });
  }

  private schools() {
    return this.campusList.filter(({ type }) => type === 'school');
  }
}
