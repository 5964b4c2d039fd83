/*
 * Loads a coupon together with its claim status and hands both to `CouponClaim`. After a claim the
 * page first shows the new state by itself and then loads again.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import type { ScreenProps } from '@common/navigation/routes';
import { orGone } from '@common/network/failures';
import { HeaderView } from '@common/view/header/HeaderView';
import { type LoadDataContainerRef, LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { useRef, useState } from 'react';
import { CouponApi } from '../api/CouponApi';
import { CouponBean } from '../bean/CouponBean';
import { CouponStatusEnum } from '../enum/CouponEnums';
import { CouponClaim } from '../view/CouponClaim';

/** Gives a coupon to whoever wants it. */
export function CouponAddScreen(screen: ScreenProps<'couponAdd'>) {
  const { id = 0 } = globalRouter.getParams(screen);
  const container = useRef<LoadDataContainerRef>(null);
  const [loaded, setLoaded] = useState<{ coupon: CouponBean; state: number }>();
  const load = async () => {
    const coupon = mapRecord(CouponBean, await orGone(CouponApi.couponDetail(id), '优惠券不存在'));
    // Asked only after the details have arrived, so a coupon that is gone fails with its own
    // message. `Number` makes the state comparable with -1 and the enum.
    return { coupon, state: Number(await CouponApi.couponStatus(id)) };
  };
  const claimed = ({ coupon }: { coupon: CouponBean }) => {
    // The claimed coupon is shown as unused at once, without waiting for the reload that follows
    // and replaces this with the server's answer.
    setLoaded({ coupon, state: CouponStatusEnum.UNUSED });
    container.current?.loadData(false);
  };
  return wrapWithBottomSafe(
    <>
      <HeaderView title="领券中心" />
      <LoadDataContainerView ref={container} onFetch={load} onLoadSuccess={(reply) => setLoaded(reply)}>
        {loaded && <CouponClaim {...loaded} onClaimed={() => claimed(loaded)} />}
      </LoadDataContainerView>
    </>,
  );
}
