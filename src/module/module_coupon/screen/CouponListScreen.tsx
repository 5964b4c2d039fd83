/*
 * Shows the user's coupons under three tabs, one for each status. Every tab has a list of its own
 * that asks the server for its status alone.
 */
import { StyleSheet, Tabs } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { CouponApi } from '../api/CouponApi';
import { CouponStatusEnum as Status } from '../enum/CouponEnums';
import { CouponItem } from '../view/CouponItem';

/**
 * The same array names the tabs and yields their contents, which keeps both in the same order.
 */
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

/**
 * The request carries no page number, so there is no next page to ask for and loading more is
 * turned off.
 */
function CouponList({ status }: { status: Status }) {
  return (
    <RefreshListView
      enableLoadMore={false}
      onFetch={() => CouponApi.getList({ status })}
      renderItem={({ item }) => <CouponItem data={item} style={styles.row} />}
    />
  );
}

const styles = StyleSheet.create({ row: { marginTop: 10, marginHorizontal: 15 } });
