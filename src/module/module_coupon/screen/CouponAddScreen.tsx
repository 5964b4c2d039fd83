import { mapRecord } from '@common/helper/mapRecord';
import type { ScreenProps } from '@common/navigation/routes';
import { HeaderView } from '@common/view/header/HeaderView';
import { type LoadDataContainerRef, LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { useRef, useState } from 'react';
import { CouponApi } from '../api/CouponApi';
import { CouponBean } from '../bean/CouponBean';
import { CouponClaim } from '../view/CouponClaim';

/** Gives a coupon to whoever wants it. */
export function CouponAddScreen(screen: ScreenProps<'couponAdd'>) {
  const { id = 0 } = globalRouter.getParams(screen);
  const container = useRef<LoadDataContainerRef>(null);
  const [loaded, setLoaded] = useState<{ coupon: CouponBean; state: number }>();
  const load = async () => {
    const coupon = mapRecord(CouponBean, await CouponApi.couponDetail(id));
    return { coupon, state: await CouponApi.couponStatus(id) };
  };
  return wrapWithSafe(
    <>
      <HeaderView title="领券中心" />
      <LoadDataContainerView keepsContent ref={container} onFetch={load} onLoadSuccess={(reply) => setLoaded(reply)}>
        {loaded && <CouponClaim {...loaded} onClaimed={() => container.current?.loadData(false)} />}
      </LoadDataContainerView>
    </>,
  );
}
