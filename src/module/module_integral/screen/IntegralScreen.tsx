/*
 * Shows the balance and, below it, the changes of one direction: income or spending. The choice is
 * held in the store as a boolean, `tabValue`, which a press on a part sets. From it follow the
 * marked part, the kind of change that is requested and the list that is mounted.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import { StyleSheet, Text, Touchable } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { IntegralApi } from '../api/IntegralApi';
import { ChangeTypeEnum } from '../enum/IntegralEnums';
import { IntegralStore } from '../store/IntegralStore';
import { BalanceCard } from '../view/BalanceCard';
import { IntegralDetailedView } from '../view/IntegralDetailedView';

/**
 * `isIncome` is compared with `tabValue` and also handed to `setTabValue`, so both have to stay
 * booleans with the same meaning.
 */
const parts = [
  { title: '积分收入', isIncome: true },
  { title: '积分支出', isIncome: false },
];

/** The user's points, and how they came and went. */
export const IntegralScreen = observer(() => {
  const store = usePageStore(() => new IntegralStore());
  const { current, tabValue } = store;
  // True asks for `change_type` 1, false for 2.
  const changeType = tabValue ? ChangeTypeEnum.INCOME : ChangeTypeEnum.EXPENSE;
  // The key gives each direction a list of its own: switching from 1 to 2 mounts a new one that
  // starts afresh, so rows of income do not linger among those of spending. A retry of the list
  // also loads the balance again.
  return wrapWithSafe(
    <>
      <HeaderView title={'integral'.itn()} />
      <BalanceCard points={current} />
      <View role="tablist" style={styles.parts}>
        {parts.map(({ title, isIncome }) => (
          <Touchable
            key={title}
            accessibilityRole="tab"
            aria-selected={isIncome === tabValue}
            style={[styles.part, isIncome === tabValue && styles.chosen]}
            onPress={() => store.setTabValue(isIncome)}
          >
            <Text style={[styles.text, isIncome === tabValue && styles.chosenText]}>{title}</Text>
          </Touchable>
        ))}
      </View>
      <RefreshListView
        key={changeType}
        enableRefresh={!tabValue}
        onFetch={(page) => IntegralApi.getPointsRecord(page, changeType)}
        onRetryCallBack={() => store.loadTotal()}
        renderItem={({ item }) => <IntegralDetailedView data={item} type="integral" />}
      />
    </>,
  );
});

/**
 * Bar and parts have a radius of 20, half the bar's height of 40, so the chosen part fills its
 * half with the same round ends.
 */
const styles = StyleSheet.create({
  parts: {
    height: 40,
    marginHorizontal: 15,
    marginBottom: 12,
    flexDirection: 'row',
    borderRadius: 20,
    backgroundColor: 'white',
  },
  part: { flex: 1, borderRadius: 20, justifyContent: 'center', alignItems: 'center' },
  chosen: { backgroundColor: globalColors.mainColor },
  text: { fontSize: 14, color: globalColors.contentColor },
  chosenText: { color: 'white' },
});
