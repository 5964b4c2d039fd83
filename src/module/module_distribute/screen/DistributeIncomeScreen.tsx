/*
 * Shows the income of a period: the total, then one box for the user's own orders and one for
 * those of the people he invited. The container asks the store for the data and gives the reply
 * back to it, and the observer draws the page again when the store's data changes. IncomeHead gets
 * the store itself, while the boxes get plain values.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import { StyleSheet, Text } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { observer } from 'mobx-react-lite';
import { ScrollView, View } from 'react-native';
import { DistributeIncomeStore } from '../store/DistributeIncomeStore';
import { Column, Columns } from '../view/Columns';
import { IncomeHead } from '../view/IncomeHead';
import { Money } from '../view/Money';

/** What the user earned in a period, by his own customers and by those of invited friends. */
export const DistributeIncomeScreen = observer(() => {
  // Given as a function, so that a render need not build a store that is then thrown away.
  const store = usePageStore(() => new DistributeIncomeStore());
  // Read during the render, which is how an observer learns what to watch. Read in a callback
  // only, a change would not draw the page again.
  const { data } = store;
  return wrapWithSafe(
    <>
      <HeaderView title={'distributeIncome'.itn()} />
      <LoadDataContainerView onFetch={() => store.requestData()} onLoadSuccess={(reply) => store.setData(reply)}>
        <ScrollView>
          <IncomeHead store={store} />
          <View style={[styles.box, globalStyles.rowItemCenter]}>
            <Text style={globalStyles.titleText}>收益：</Text>
            <Money price={data.current_income} />
          </View>
          <Orders title="我的分销订单" kind="分销佣金" commission={data.self_commission} count={data.self_count} />
          <Orders
            title="我的邀请订单"
            kind="邀请佣金"
            commission={data.subordinate_commission}
            count={data.subordinate_count}
          />
        </ScrollView>
      </LoadDataContainerView>
    </>,
  );
});

/**
 * The two boxes differ only in these four values, so a further source of income needs no new
 * layout.
 */
interface OrdersProps {
  title: string;
  /**
   * The label under the amount, shown as it is; no code depends on it.
   */
  kind: string;
  /**
   * Goes to Money unchanged, as the total above does, so all three amounts must be in the same
   * unit.
   */
  commission: number;
  count: number;
}

/**
 * Needs no observer of its own: the screen reads the store and passes the values down, so a change
 * arrives as new props. A count of 0 is shown as 0笔, not left out. It may stand below its use,
 * since the screen renders only after the whole module has run.
 */
const Orders = ({ title, kind, commission, count }: OrdersProps) => (
  <View style={styles.box}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <Columns>
      <Column>
        <Money price={commission} />
        <Text style={globalStyles.supportText}>{kind}</Text>
      </Column>
      <Column>
        <Text style={styles.count}>
          {count}
          <Text style={globalStyles.supportText}>笔</Text>
        </Text>
        <Text style={globalStyles.supportText}>订单数</Text>
      </Column>
    </Columns>
  </View>
);

const styles = StyleSheet.create({
  box: { marginTop: 12, marginHorizontal: 15, padding: 15, borderRadius: 10, backgroundColor: 'white' },
  title: { marginBottom: 18, fontSize: 15, fontWeight: 'bold', color: globalColors.titleColor },
  count: { fontSize: 18, color: globalColors.titleColor },
});
