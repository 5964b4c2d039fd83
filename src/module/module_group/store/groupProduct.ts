/*
 * Leads from a group to the pages for its product, a group order or studying. Each function picks
 * the route from the product's kind and pushes it, keeping no state.
 */
import { ShopTypeEnum } from '@common/enum/ShopEnums';
import type { GroupDetailBean } from '../bean/GroupDetailBean';
import { GroupBuyType } from '../enum/GroupEnums';

/** Opens the page of what a group buys. */
export function openProduct({ type, course_basis_id: id, book, book_id }: GroupDetailBean) {
  // `book` is checked first because goods are opened by `book_id`, not by the course id.
  if (book) globalRouter.push('goodsDetail', { id: book_id });
  else if (type === GroupBuyType.CLASSES) globalRouter.push('classesDetail', { id });
  else globalRouter.push('courseDetail', { id });
}

/** Buys the same in a group: the group 0 is a new one. */
export function orderInGroup(group: GroupDetailBean, group_id: number) {
  const { type, course_basis_id, course_type, goods_id, spell_id } = group;
  // `||` passes over 0: a course with id 5 and type 2 keeps both, while goods with 0 in both take
  // `goods_id` and the goods type.
  const product =
    type === GroupBuyType.CLASSES
      ? { id: course_basis_id, type: ShopTypeEnum.CLASSES }
      : { id: course_basis_id || goods_id, type: course_type || ShopTypeEnum.GOODS };
  globalRouter.push('payConfirm', { ...product, spell_id, group_id });
}

export function openStudy({ type, course_basis_id }: GroupDetailBean) {
  if (type === GroupBuyType.CLASSES) globalRouter.push('classesDetail', { id: course_basis_id, dis_type: 2 });
  else globalRouter.push('studyDetail', { course_id: course_basis_id });
}
