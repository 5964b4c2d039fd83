/*
 * Fetches the user's VIP state, the list of levels and one level's courses. The first call reads
 * the login state from the global store, so that store must exist before it runs.
 */
import type { VipCoursesInfoBean, VipInfoBean, VipLevelItemBean } from '@common/bean/vipBeans';
import { Http } from '@common/network/Http';
import { path } from '@common/network/path';

export class VipApi {
  /** Nothing for guests, whom the school sends to the login page. */
  static async getVipInfo(): Promise<VipInfoBean | undefined> {
    return globalStore.accountStore.isLogin ? Http.get<VipInfoBean>('api/app/vip/user_info') : undefined;
  }

  static getLevels() {
    return Http.get<VipLevelItemBean[]>('api/app/vip/all_vip_info');
  }

  static async getVipCourseInfo(levelId: number) {
    const level = await Http.get<{ vipCourse: VipCoursesInfoBean }>(path`api/app/vip/vip_info/${levelId}`);
    // A reply without content gives undefined here, not an exception.
    return level?.vipCourse;
  }
}
