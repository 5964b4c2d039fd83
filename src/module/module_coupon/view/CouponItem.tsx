import { formatTime } from '@common/helper/date';
import { mapRecord } from '@common/helper/mapRecord';
import { Once } from '@common/helper/Once';
import { showFailure } from '@common/helper/showFailure';
import { useGiven } from '@common/helper/useGiven';
import { StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ImageBackground, type StyleProp, View, type ViewStyle } from 'react-native';
import { CouponApi } from '../api/CouponApi';
import { CouponBean } from '../bean/CouponBean';
import { CouponScopText, CouponStatusEnum, DiscountTypeEnum, ValidTypeEnum } from '../enum/CouponEnums';
import { openCouponGoods } from '../store/openCouponGoods';

interface CouponItemProps {
  data: Partial<CouponBean>;
  /** Claims the coupon instead of spending it. */
  isGet?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The coupon was claimed: the list keeps the changed record. */
  onChangeData?(coupon: CouponBean): void;
}

const day = (moment: number | string) =>
  typeof moment === 'number' && moment ? formatTime(moment, 'yyyy.MM.dd') : moment;

const validity = ({ valid_type, valid_start, valid_end, valid_day }: CouponBean) =>
  valid_type === ValidTypeEnum.BY_DATE_RANGE
    ? `·有效至：${day(valid_start)} - ${day(valid_end)}`
    : `·自领取之日起${valid_day}天内有效`;

export const CouponItem = observer(({ data, isGet = false, style, onChangeData }: CouponItemProps) => {
  const [record, setRecord] = useGiven(data);
  const [sending] = useState(() => new Once());
  const coupon = mapRecord(CouponBean, record);
  const { type, discounted_price, dis_type, scope_type, status } = coupon;
  const { isLogin } = globalStore.accountStore;
  const color = isLogin && status !== CouponStatusEnum.EXPIRE ? '#fff' : '#A7A7A7';

  const claim = async () => {
    if (coupon.is_can_get !== 1) return;
    const { is_continue_get } = await CouponApi.receiveCoupon(coupon.id);
    const claimed = { ...coupon, is_can_get: is_continue_get };
    setRecord(claimed);
    onChangeData?.(claimed);
    showToast('领取成功');
  };
  const press = () => {
    if (!isGet) return openCouponGoods(coupon);
    sending.run(claim).catch((failure) => {
      closeModal();
      showFailure(failure);
    });
  };

  return (
    <Touchable style={style} onPress={press}>
      <ImageBackground source={backgroundOf(coupon, isGet, isLogin)} resizeMode="stretch" style={styles.card}>
        <View style={styles.value}>
          {type === DiscountTypeEnum.AMOUNT && (
            <Text style={[styles.unit, { color }]}>
              ¥<Text style={styles.amount}>{(discounted_price / 100).toFixed(2)}</Text>
            </Text>
          )}
          {type === DiscountTypeEnum.RATE && (
            <Text style={[styles.unit, { color }]}>
              <Text style={styles.amount}>{discounted_price / 1000}</Text>折
            </Text>
          )}
          <Text style={[styles.line, { color }]}>{`满${(coupon.full_reduction / 100).toFixed(2)}元可用`}</Text>
        </View>
        <View style={styles.terms}>
          {scope_type !== 0 && (
            <Text style={[styles.scope, { color }]}>{`适用范围：${CouponScopText[dis_type]?.[scope_type] ?? ''}`}</Text>
          )}
          <Text style={[styles.line, { color }]}>{validity(coupon)}</Text>
        </View>
      </ImageBackground>
    </Touchable>
  );
});

function backgroundOf({ status }: CouponBean, isGet: boolean, isLogin: boolean) {
  if (isLogin && !isGet && status === CouponStatusEnum.USED) return globalImages.module_coupon_List_ItemHasGetBG;
  if (isLogin && status === CouponStatusEnum.EXPIRE) return globalImages.module_coupon_List_ItemDeltBG;
  return globalImages.module_coupon_List_ItemBG;
}

const styles = StyleSheet.create({
  card: { height: 100, flexDirection: 'row' },
  value: { flex: 2, justifyContent: 'center', alignItems: 'center' },
  terms: { flex: 3, paddingHorizontal: 12, justifyContent: 'center', rowGap: 8 },
  unit: { fontSize: 14 },
  amount: { fontSize: 24, fontWeight: 'bold' },
  scope: { fontSize: 13 },
  line: { fontSize: 11 },
});
