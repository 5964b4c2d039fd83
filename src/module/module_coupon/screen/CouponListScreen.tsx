import { StyleSheet, Tabs } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { type RefreshListRef, RefreshListView } from '@common/view/list/RefreshListView';
import { RouteFocus } from '@common/view/load/RouteFocus';
import { useRef } from 'react';
import { CouponApi } from '../api/CouponApi';
import type { CouponBean } from '../bean/CouponBean';
import { CouponStatusEnum as Status } from '../enum/CouponEnums';
import { CouponItem } from '../view/CouponItem';

const tabs = [
  { title: '未使用', status: Status.UNUSED },
  { title: '已使用', status: Status.USED },
  { title: '已过期', status: Status.EXPIRE },
];

/** The user's own coupons. */
export const CouponListScreen = () =>
  wrapWithSafe(
    <>
      <HeaderView title={'coupon'.itn()} />
      <Tabs tabs={tabs} tabBarBackgroundColor="white">
        {tabs.map(({ status }) => (
          <CouponList key={status} status={status} />
        ))}
      </Tabs>
    </>,
  );

function CouponList({ status }: { status: Status }) {
  const list = useRef<RefreshListRef<CouponBean>>(null);
  return (
    <>
      {/* The user may have spent or claimed one. */}
      <RouteFocus callback={() => list.current?.handlerScrollRefresh()} />
      <RefreshListView
        ref={list}
        enableLoadMore={false}
        onFetch={() => CouponApi.getList({ status })}
        renderItem={({ item }) => <CouponItem data={item} style={styles.row} />}
      />
    </>
  );
}

const styles = StyleSheet.create({ row: { marginTop: 10, marginHorizontal: 15 } });
