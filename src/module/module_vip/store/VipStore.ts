import { VipApi } from '@common/api/VipApi';
import { VipCoursesInfoBean, VipInfoBean, VipLevelItemBean, VipPriceItemBean } from '@common/bean/vipBeans';
import { Latest } from '@common/helper/load/Latest';
import { mapRecord, mapRecords } from '@common/helper/load/mapRecord';
import { action, observableRef } from 'mobx';
import { privilegesOf } from './privileges';

const OFF = 2;

const readLevel = (level: VipLevelItemBean): VipLevelItemBean => ({
  ...level,
  price_data: mapRecords(VipPriceItemBean, level.price_data),
  attrDatas: privilegesOf(level.attr_data),
});

/** The school's memberships, and the one that the user looks at. */
export class VipStore {
  @observableRef accessor vipLevels: VipLevelItemBean[] = [];
  /** What members of the current level study for nothing. */
  @observableRef accessor vipCoursesInfo = new VipCoursesInfoBean();
  /** Without an id until there are levels. */
  @observableRef accessor curLevel = new VipLevelItemBean();
  /** For how long, and what that costs. */
  @observableRef accessor curPrice = new VipPriceItemBean();
  private readonly courses = new Latest();
  /** The level that the courses are of. */
  private coursesOf = 0;

  get vipInfo() {
    return globalStore.personStore.vipInfo;
  }

  get tabs() {
    return this.vipLevels.map(({ id, name }) => ({ id, title: name }));
  }

  /** Nothing for a school without memberships. */
  async requestData() {
    if (Number(globalStore.configStore.configs.vip_setting?.switch_state) !== OFF) {
      return Promise.all([VipApi.getVipInfo(), VipApi.getLevels()]);
    }
    showToast('无此页面');
  }

  @action setData([info, levels]: unknown[] = []) {
    this.setVipInfo(info);
    this.generateVipLevels(levels);
  }

  /** The badge beside the user's name tells of it too. */
  setVipInfo(info: unknown) {
    globalStore.personStore.vipInfo = mapRecord(VipInfoBean, info);
  }

  generateVipLevels(levels: unknown) {
    const { curLevel, curPrice } = this;
    this.vipLevels = mapRecords(VipLevelItemBean, levels).map(readLevel);
    this.changeCurLevel(curLevel.id || this.vipLevels[0]?.id);
    // After a login the user finds what was chosen before, at what it costs now.
    this.changeCurPrice(curPrice);
  }

  @action changeCurLevel(levelId?: number) {
    const level = this.vipLevels.find(({ id }) => id === levelId);
    if (!level) return;
    this.curLevel = level;
    this.curPrice = level.price_data[0] ?? this.curPrice;
    this.requestVipCoursesInfo(level.id);
  }

  changeCurPrice({ type, type_open_number }: VipPriceItemBean) {
    const isWanted = (price: VipPriceItemBean) => price.type === type && price.type_open_number === type_open_number;
    this.curPrice = this.curLevel.price_data.find(isWanted) ?? this.curPrice;
  }

  requestVipCoursesInfo(levelId: number) {
    const set = (courses: unknown) => {
      this.vipCoursesInfo = mapRecord(VipCoursesInfoBean, courses);
      this.coursesOf = levelId;
    };
    return this.courses.run(
      () => VipApi.getVipCourseInfo(levelId),
      set,
      // Those of another level must not stay.
      () => this.coursesOf === levelId || set(undefined),
    );
  }
}
