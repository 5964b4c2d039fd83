/*
 * Draws a pill with the commission for a product, and nothing without commission data or with the
 * `distribute` switch off. In a browser a press goes straight to the poster page. Elsewhere it
 * first fetches the card, then opens a share sheet whose poster target leads to that same page
 * through `openPoster`.
 */
import { CommissionInfoBean } from '@common/distribute/distributeBeans';
import { CommissionTypeEnum, InviteSourceEnum, type ShareGoodsTypeEnum } from '@common/distribute/distributeEnums';
import { showFailure } from '@common/helper/failure/showFailure';
import { mapRecord } from '@common/helper/load/mapRecord';
import { notePage } from '@common/helper/page/notePage';
import { Once } from '@common/helper/send/Once';
import { globalImages } from '@common/res/globalImages';
import { globalColors } from '@common/style/colors';
import { isWeb } from '@common/style/device';
import { ImageExt, StyleSheet, Text, Touchable } from '@common/ui';
import { showBottomModal } from '@common/ui/modal/dialogs';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ShareApi } from './ShareApi';
import { ShareHelper } from './ShareHelper';
import { ShareView } from './ShareView';

interface ShareDistributionProps {
  data?: CommissionInfoBean;
  id: number;
  disType: ShareGoodsTypeEnum;
  /** For all but courses: the card is that of the page, which shows this `type` of `contentShare`. */
  shareContent?: boolean;
  /**
   * Counts only together with `shareContent`; the card of a course is asked for by `id` alone.
   */
  type?: number;
}

const EARNS = 1;

/** Floats over a product's page: whoever recommends the school sees here what a sale brings. */
export const ShareDistribution = observer(({ data, id, disType, shareContent, type = 1 }: ShareDistributionProps) => {
  // Kept in state so that every render sees the same instance, whose `isRunning` marks the pill as
  // busy. The hook has to stay above the early return, since hooks must run in the same order on
  // each render.
  const [opening] = useState(() => new Once());
  if (!data || !globalStore.configStore.getSwitch('distribute')) return null;

  const openPoster = () =>
    globalRouter.push('distributeInvitePost', { id, dis_type: disType, source: InviteSourceEnum.PROMOTE_GOODS });
  const share = async () => {
    // Noted before the request, so that a late card does not open a sheet over another page.
    const isHere = notePage();
    const card = await (shareContent ? ShareHelper.cardOfPage(id, EARNS, type) : ShareApi.courseShare(id, EARNS));
    // There is no card when the page has no shared path; then nothing opens. The `id` is spread
    // last and replaces one from the card.
    if (card && isHere()) {
      showBottomModal(<ShareView isDistribute needGenerating shareInfo={{ ...card, id }} clickCallBack={openPoster} />);
    }
  };
  const { commission_type, commission_rate, commission } = mapRecord(CommissionInfoBean, data);
  // A rate is shown as a percentage, so 15 reads 15%. An amount is in hundredths, so 1250 reads
  // 12.50.
  const isRate = commission_type === CommissionTypeEnum.COMMISSION_RATE;
  return (
    <Touchable
      isBusy={opening.isRunning}
      style={styles.pill}
      onPress={() => (isWeb() ? openPoster() : opening.run(share).catch(showFailure))}
    >
      <ImageExt source={globalImages.module_common_ic_share_distribution} size={15} />
      <Text style={styles.text}>分享赚{isRate ? `${commission_rate}%` : (commission / 100).toFixed(2)}</Text>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    right: 0,
    bottom: 116,
    height: 40,
    paddingHorizontal: 12,
    borderTopLeftRadius: 20,
    borderBottomLeftRadius: 20,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    backgroundColor: 'white',
    boxShadow: '0 2px 10px rgba(0,0,0,0.12)',
  },
  text: { fontSize: 14, color: globalColors.priceColor },
});
