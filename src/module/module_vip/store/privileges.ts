import type { VipAttrDatasBean, VipAttrItemBean } from '@common/bean/vipBeans';
import { VipPrivilegeType } from '@common/enum/VipEnums';

const PACKAGES = 'vip_key_package_discount';

const privileges = new Map([
  [PACKAGES, { icon: globalImages.module_vip_ic_rights_package, text: '套卷练习无限畅刷' }],
  ['vip_key_random_exercises', { icon: globalImages.module_vip_ic_rights_random, text: '随机练习无限畅刷' }],
  ['vip_key_free_combine', { icon: globalImages.module_vip_ic_rights_freedom, text: '自由组卷无限畅刷' }],
  ['vip_key_special_exercises', { icon: globalImages.module_vip_ic_rights_special, text: '专项练习无限畅刷' }],
  ['vip_key_error_collect', { icon: globalImages.module_vip_ic_rights_wrong, text: '错题集无限畅刷' }],
  ['vip_key_course_discount', { icon: globalImages.module_vip_ic_rights_course, text: '会员专享课程' }],
]);

/** What a privilege looks like; nothing for one that the app does not know. */
export function getPrivilegeInfo({ key, switch: kind }: Pick<VipAttrDatasBean, 'key' | 'switch'>) {
  const info = privileges.get(key);
  const isDiscount = key === PACKAGES && kind === VipPrivilegeType.DISCOUNT;
  return info && isDiscount ? { ...info, text: '会员专享套卷折扣' } : info;
}

/** The privileges that a level has, in the school's order. */
export const privilegesOf = (level: VipAttrItemBean): VipAttrDatasBean[] =>
  Object.entries(level)
    .map(([key, attr]) => ({ key, switch: Number(attr?.switch) || VipPrivilegeType.NONE }))
    .filter((privilege) => privilege.switch !== VipPrivilegeType.NONE)
    .map((privilege) => ({ text: '', ...privilege, ...getPrivilegeInfo(privilege) }));
