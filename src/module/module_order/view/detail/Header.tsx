/*
 * Draws the band at the top of an order's page, with the title of its state and a sentence below.
 * Both follow the store's descData, but an unpaid or a shipped order can show a countdown instead
 * of a fixed sentence. When a countdown ends, it calls the store to cancel or to confirm the
 * order.
 */
import { formatMediaTime, secondsToTime } from '@common/helper/value/duration';
import { GradientView, Picture, StyleSheet, Text } from '@common/ui';
import { TimeLeft } from '@common/view/form/TimeLeft';
import { observer } from 'mobx-react-lite';

import type { OrderDetailStore } from '../../store/OrderDetailStore';
import { DescId } from '../../store/orderStates';

/** How the order stands, and how long it will. */
export const Header = observer(({ store }: { store: OrderDetailStore }) => (
  <GradientView colors={['#FF9B4A', '#EA7A2F']} angle={90} style={styles.band}>
    <Picture source={globalImages.module_order_bg_header} style={styles.picture} />
    <Text accessibilityRole="header" style={styles.title}>
      {store.descData.text.detail_title}
    </Text>
    <Sentence store={store} />
  </GradientView>
));

/**
 * Not an observer itself, so it is redrawn along with Header.
 */
function Sentence({ store }: { store: OrderDetailStore }) {
  const { id, text } = store.descData;
  if (id === DescId.UNPAID) {
    return (
      <TimeLeft end={store.payEnd} onEnd={() => store.cancel()}>
        {(seconds) => {
          // The text is split at its colons and the first two parts are used, so 05:30 reads
          // 05分30秒.
          const [minutes, rest] = formatMediaTime(seconds).split(':');
          return (
            <Text style={styles.text}>{`您的订单已提交，请在${minutes}分${rest}秒内完成支付，超时订单自动取消`}</Text>
          );
        }}
      </TimeLeft>
    );
  }
  if (id !== DescId.SHIPED) return <Text style={styles.text}>{text.detail_more}</Text>;
  // The first parcel alone sets the end of the countdown, even if there are several.
  const [parcel] = store.bean.logistics_info;
  // No parcel, or -1 as its time, means there is no end to count to, so no automatic confirmation
  // is started from here.
  if (!parcel || parcel.auto_confirm_at === -1) return <Text style={styles.text}>买家已发货，请尽快确认收货</Text>;
  return (
    <TimeLeft end={parcel.auto_confirm_at} onEnd={() => store.confirm()}>
      {(seconds) => (
        <Text style={styles.text}>{`您的订单已发货，请在${secondsToTime(seconds)}内确认收货，超时系统将自动确认`}</Text>
      )}
    </TimeLeft>
  );
}

/**
 * Digits of equal width (tabular-nums) keep the sentence from shifting as the seconds change.
 */
const styles = StyleSheet.create({
  band: { minHeight: 130, paddingTop: 22, paddingHorizontal: 20, paddingBottom: 42 },
  picture: { position: 'absolute', top: 0, right: 0, width: 120, height: 100 },
  title: { fontSize: 20, fontWeight: 'bold', color: 'white' },
  text: { marginTop: 10, fontSize: 13, lineHeight: 20, color: 'white', fontVariant: ['tabular-nums'] },
});
