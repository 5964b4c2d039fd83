/*
 * Pages through what a coupon can be spent on, asking `CouponApi.getGoodsList` for a page at a
 * time and drawing its rows with the item view that fits the coupon's type.
 */
import { RefreshListView } from '@common/view/list/RefreshListView';
import { AppointmentItem } from '@feature/appointment_record/view/AppointmentItem';
import { ClassesItem } from '@feature/classes/view/ClassesItem';
import { CourseItemView } from '@feature/course/view/CourseItemView';
import { GoodsItem } from '@feature/goods/view/GoodsItem';
import type { ReactElement } from 'react';
import { CouponApi } from '../api/CouponApi';
import { CouponTypeEnum } from '../enum/CouponEnums';

interface CouponGoodsListProps {
  id: number;
  /** A `CouponTypeEnum`. */
  type: number;
  /** Says that the prices are those after the coupon. */
  isAfterCoupon?: boolean;
}

/** What a coupon can be spent on. */
export function CouponGoodsList({ id, type, isAfterCoupon }: CouponGoodsListProps) {
  // A type without an entry here draws nothing: the lookup gives undefined, which `renderItem`
  // turns into null. Only course rows are told of `isAfterCoupon`, so the other views show their
  // prices without that hint.
  const rows: Record<number, (item: any) => ReactElement> = {
    [CouponTypeEnum.COURSE]: (item) => <CourseItemView data={item} isShowQ={isAfterCoupon} />,
    [CouponTypeEnum.OTO]: (item) => <AppointmentItem data={item} />,
    [CouponTypeEnum.GOODS]: (item) => <GoodsItem data={item} />,
    [CouponTypeEnum.CLASSES]: (item) => <ClassesItem data={item} />,
  };
  return (
    <RefreshListView
      onFetch={(page) => CouponApi.getGoodsList<object>({ page, type, coupon_id: id })}
      renderItem={({ item }) => rows[type]?.(item) ?? null}
    />
  );
}
