/*
 * Shows three sums of income side by side: in total, for yesterday and for the last seven days.
 * Only the head above them can be pressed, and it opens the income page.
 */
import type { DistributeCenterBean } from '@common/distribute/distributeBeans';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { View } from 'react-native';
import { Column, Columns } from '../Columns';
import { Money } from '../Money';

/**
 * Each Column must be a direct child of Columns, which draws its lines between the children it is
 * given. A fragment around them would count as one child, and the lines would be gone. The odd
 * spelling of saven_days_age_income is the bean's own, so it has to stay the same here.
 */
export const IncomeView = ({ data }: { data: DistributeCenterBean }) => (
  <View style={styles.section}>
    <Touchable style={styles.head} onPress={() => globalRouter.push('distributeIncome')}>
      <Picture source={globalImages.module_distribute_ic_income} style={styles.sign} />
      <Text style={styles.title}>{'distributeIncome'.itn()}</Text>
      <Picture source={globalImages.module_distribute_ic_right_arrow1} style={styles.arrow} />
    </Touchable>
    <Columns>
      <Column>
        <Picture source={globalImages.module_distribute_ic_total_income} style={styles.icon} />
        <Money price={data.income} />
        <Text style={globalStyles.supportText}>累计收益</Text>
      </Column>
      <Column>
        <Picture source={globalImages.module_distribute_ic_yesterday_income} style={styles.icon} />
        <Money price={data.yesterday_income} />
        <Text style={globalStyles.supportText}>昨日收益</Text>
      </Column>
      <Column>
        <Picture source={globalImages.module_distribute_ic_seven_income} style={[styles.icon, styles.wide]} />
        <Money price={data.saven_days_age_income} />
        <Text style={globalStyles.supportText}>最近七日收益</Text>
      </Column>
    </Columns>
  </View>
);

/**
 * `wide` replaces only the width, so the third icon is 31 by 17 where the others are 17 by 17.
 * `title` takes the free width, which keeps the arrow at the right edge.
 */
const styles = StyleSheet.create({
  section: { marginTop: 12, paddingBottom: 20, backgroundColor: 'white' },
  head: { height: 50, paddingHorizontal: 15, flexDirection: 'row', alignItems: 'center' },
  sign: { width: 18, height: 18, marginRight: 8 },
  title: { flex: 1, fontSize: 16, fontWeight: 'bold', color: globalColors.titleColor },
  arrow: { width: 6, height: 10 },
  icon: { width: 17, height: 17 },
  wide: { width: 31 },
});
