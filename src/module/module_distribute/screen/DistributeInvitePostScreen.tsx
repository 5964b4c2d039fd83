/*
 * Shows a poster that a long press saves to the album, and for a promoted course or goods also
 * what sharing it earns. The route's params go to `load`, which asks for the poster's address and
 * the earnings together and then fetches the picture. The container passes the result to the state
 * only after that, so its loading covers the picture too. `source` decides both the title and
 * whether earnings are asked for.
 */
import { DistributeApi } from '@common/distribute/DistributeApi';
import { CommissionInfoBean } from '@common/distribute/distributeBeans';
import { CommissionTypeEnum, InviteSourceEnum, ShareGoodsTypeEnum as Kind } from '@common/distribute/distributeEnums';
import { mapRecord } from '@common/helper/load/mapRecord';
import { usePageTitle } from '@common/helper/page/usePageTitle';
import { NativeAction } from '@common/host/NativeAction';
import type { RouteParams, ScreenProps } from '@common/navigation/routes';
import { NoAnswer } from '@common/network/failures';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { AutoSizeImage } from '@common/view/image/AutoSizeImage';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { PriceView } from '@common/view/price/PriceView';
import { useState } from 'react';
import { Image, ScrollView, View } from 'react-native';

/** A poster to send to friends: it recommends a product, or invites them to recommend the school too. */
export function DistributeInvitePostScreen(screen: ScreenProps<'distributeInvitePost'>) {
  const params = globalRouter.getParams(screen);
  // A missing source means promotion, here as in the default of `load`; the two must agree, or the
  // title would not fit the poster.
  const title = (params.source === InviteSourceEnum.INVITE_FRIEND ? 'inviteFriend' : 'promoteGoods').itn();
  // Partial, since there is nothing before the first reply: `address` is then '' and `earning`
  // undefined. `earning` stays undefined where none was asked for, and its line is left out.
  const [{ address = '', earning }, setPoster] = useState<Partial<Awaited<ReturnType<typeof load>>>>({});
  usePageTitle(title);
  return wrapWithSafe(
    <>
      <HeaderView title={title} />
      <LoadDataContainerView onFetch={() => load(params)} onLoadSuccess={(reply) => setPoster(reply)}>
        <ScrollView contentContainerStyle={styles.page}>
          {!checkEmpty(earning) && <Earning {...mapRecord(CommissionInfoBean, earning)} />}
          <Touchable
            accessibilityLabel="长按保存海报"
            activeOpacity={1}
            onLongPress={() => NativeAction.saveToCameraRoll(address)}
          >
            <AutoSizeImage source={{ uri: address }} style={styles.poster} />
          </Touchable>
          <View style={globalStyles.rowCenter}>
            <Picture source={globalImages.module_distribute_ic_finger} style={styles.finger} />
            <Text style={globalStyles.normalText}>长按图片保存至相册</Text>
          </View>
        </ScrollView>
      </LoadDataContainerView>
    </>,
  );
}

/** Only courses and goods tell what they earn. */
async function load({
  id = 0,
  dis_type = Kind.NONE,
  source = InviteSourceEnum.PROMOTE_GOODS,
}: Partial<RouteParams['distributeInvitePost']>) {
  // A lookup by kind: NONE or CLASS finds undefined. The cast hides that from the compiler, so the
  // `?.` at the call is needed. The functions are called without their object, so they must not
  // rely on `this`.
  const ask = {
    [Kind.COURSE]: DistributeApi.getCommissionInfoCourse,
    [Kind.GOODS]: DistributeApi.getCommissionInfoGoods,
  }[dis_type as Kind.COURSE];
  // Both requests start at once, and if either fails, so does the load. For an invitation, or a
  // kind without `ask`, the second value is plain undefined, which Promise.all passes through.
  const [address, earning] = await Promise.all([
    DistributeApi.getShareImage(id, dis_type, source),
    source === InviteSourceEnum.PROMOTE_GOODS ? ask?.(id) : undefined,
  ]);
  // Without the prefetch the page would count as loaded while the picture is still on its way or
  // cannot be had. Any failure of it becomes NoAnswer, so the load fails as a whole.
  try {
    await Image.prefetch(address);
  } catch {
    throw new NoAnswer('the poster did not come');
  }
  return { address, earning };
}

/**
 * The type tells which of the two numbers counts: the amount for COMMISSION, the rate for any
 * other type. A rate of 5 then reads 5%.
 */
const Earning = ({ commission_type, commission, commission_rate }: CommissionInfoBean) => (
  <View style={globalStyles.rowCenter}>
    <Text style={globalStyles.titleText}>分享可以赚取</Text>
    {commission_type === CommissionTypeEnum.COMMISSION ? (
      <PriceView price={commission} isEntityPrice color={globalColors.mainColor} />
    ) : (
      <Text style={styles.rate}>{commission_rate}%</Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  page: { padding: 15, rowGap: 15 },
  poster: { width: '100%', borderRadius: 10 },
  finger: { width: 20, height: 20, marginRight: 6 },
  rate: { fontSize: 17, color: globalColors.mainColor },
});
