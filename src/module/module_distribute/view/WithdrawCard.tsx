/*
 * Draws the balance in large figures, with income and settled money in two columns below, all from
 * the bean that is passed in.
 */
import type { DistributeWithdrawBean } from '@common/distribute/distributeBeans';
import { isIOS } from '@common/style/device';
import { ImageBackground, StyleSheet, Text } from '@common/ui';
import { Column, Columns } from './Columns';
import { Help } from './Help';
import { Money } from './Money';

/**
 * The platform changes only the help text: iOS is told to withdraw elsewhere, the others from
 * which day of the month on. Nothing is blocked here.
 */
export const WithdrawCard = ({ info }: { info: DistributeWithdrawBean }) => (
  <ImageBackground source={globalImages.module_distribute_bg_withdraw} style={styles.card}>
    <Text style={styles.text}>结余</Text>
    <Money price={info.incarnate_income} color="white" fontSize={30} />
    <Columns lineColor="rgba(255,255,255,0.6)">
      <Column>
        <Text style={styles.text}>收益</Text>
        <Money price={info.income} color="white" />
      </Column>
      <Column>
        <Text style={styles.text}>结算</Text>
        <Money price={info.incarnated} color="white" />
      </Column>
    </Columns>
    <Help text={isIOS() ? 'iOS端不支持提现，请前往其他终端操作' : '每月20号之后可进行提现，可提现金额不含冻结收益'} />
  </ImageBackground>
);

/**
 * The main colour lies under the picture, so the white text can be read even before that is drawn.
 */
const styles = StyleSheet.create({
  card: {
    height: 160,
    marginTop: 15,
    marginHorizontal: 15,
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: 6,
    borderRadius: 10,
    backgroundColor: globalColors.mainColor,
  },
  text: { fontSize: 13, color: 'white' },
});
