/*
 * Draws the page for requesting a refund: items to tick, a reason, and a bar with the amount and
 * the submit button. The load container fetches through the store and hands the order to setOrder,
 * from which the list is drawn. Ticks, hours and the reason live in the RefundStore, which is
 * shared with each RefundItem, so the amount in the bar follows them. Submitting is left to the
 * store as well.
 */
import { ORDER_DETAIL_REFRESH } from '@common/event/eventNames';
import { usePageStore } from '@common/helper/page/usePageStore';
import type { ScreenProps } from '@common/navigation/routes';
import { Button, StyleSheet, Text, TextArea } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { PriceView } from '@common/view/price/PriceView';
import { observer } from 'mobx-react-lite';
import { ScrollView, View } from 'react-native';
import { type RefundKind, RefundStore } from '../../store/RefundStore';
import { RefundItem } from './RefundItem';

/** What is given back of an order, and why. */
export const RefundForm = observer(({ kind, screen }: { kind: RefundKind; screen: ScreenProps<'orderRefund'> }) => {
  // The store is made from the route's parameters and the kind, so the items can read the kind
  // from it without a prop of their own.
  const store = usePageStore(() => {
    // Missing parameters become 0, so the store gets numbers rather than undefined.
    const { order_id = 0, order_type = 0 } = globalRouter.getParams(screen);
    return new RefundStore(kind, order_id, order_type);
  });
  // Changes wording only. For 'order' the need for approval is told in the placeholder; for the
  // other kinds it is told in a line above the bar. What may be ticked is up to the store.
  const isWhole = kind === 'order';
  const hint = isWhole ? '请输入退款原因，申请退款及具体退款金额需要管理员审核' : '补充原因，有助于更好的处理售后问题';
  // The bar stands outside the load container, so it is drawn even before an order is there, and
  // getCheckedPrice has to cope with that. A notice from sending replaces the label and hides the
  // price, so the two do not show together. Persisting taps lets a press on a box work while the
  // keyboard is open.
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'applyRefund'.itn()} />
      <LoadDataContainerView
        refreshKeys={ORDER_DETAIL_REFRESH}
        onFetch={() => store.requestData()}
        onLoadSuccess={(order) => store.setOrder(order)}
      >
        <ScrollView keyboardShouldPersistTaps="handled">
          <RefundTitle title="请选择需要退款的商品" />
          {store.order.items.map((item) => (
            <RefundItem key={item.id} item={item} store={store} />
          ))}
          <RefundTitle title="退款原因" />
          <View style={styles.reason}>
            <TextArea
              label="退款原因"
              maxLength={200}
              placeholder={hint}
              value={store.reason}
              style={styles.input}
              onChangeText={(reason) => store.setReason(reason)}
            />
          </View>
        </ScrollView>
      </LoadDataContainerView>
      {!isWhole && <Text style={styles.notice}>申请退款及具体金额需要审批，确认退款吗？</Text>}
      <View style={styles.bottom}>
        <Text style={styles.label}>{store.sending.notice ?? '退款金额：'}</Text>
        {!store.sending.notice && <PriceView price={store.getCheckedPrice()} isNeedShowFree={false} />}
        <Button
          type="primary"
          isBusy={store.sending.isRunning}
          style={styles.button}
          onPress={() => void store.onSubmit()}
        >
          {isWhole ? '申请退款' : '提交'}
        </Button>
      </View>
    </>,
  );
});

const RefundTitle = ({ title }: { title: string }) => (
  <Text accessibilityRole="header" style={styles.title}>
    {title}
  </Text>
);

/**
 * Equal height and lineHeight, 44 in title and 36 in notice, centre a single line of text, so
 * change them in pairs. The automatic left margin pushes the button to the end of the bar.
 */
const styles = StyleSheet.create({
  title: { height: 44, paddingHorizontal: 15, fontSize: 14, lineHeight: 44, color: globalColors.supportColor },
  reason: { padding: 15, backgroundColor: 'white' },
  input: { height: 110, padding: 0, backgroundColor: 'white' },
  notice: {
    height: 36,
    paddingHorizontal: 15,
    fontSize: 13,
    lineHeight: 36,
    color: '#C77C1E',
    backgroundColor: '#FFF8E6',
  },
  bottom: { height: 54, paddingHorizontal: 15, flexDirection: 'row', alignItems: 'center', backgroundColor: 'white' },
  label: { fontSize: 14, color: globalColors.contentColor },
  button: { height: 38, marginLeft: 'auto', paddingHorizontal: 24, borderRadius: 19 },
});
