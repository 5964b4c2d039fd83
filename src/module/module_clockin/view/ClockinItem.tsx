/*
 * Draws one row of a list of challenges and opens the challenge's page on a press. The row is
 * first mapped to a `ClockinBean`, and the cycle, the countdown and the price all read that one
 * record. The facts and the button of the optional strip below them share one way to the page. On
 * iOS the price and the bonus are left out, while the button stays.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import { isIOS } from '@common/style/device';
import { Button, ImageExt, StyleSheet, Text, Touchable } from '@common/ui';
import { PriceView } from '@common/view/price/PriceView';
import { View } from 'react-native';
import { ClockinBean } from '../bean/ClockinBean';
import type { ClockinRow } from '../bean/clockinRecords';
import { getCycle } from '../store/countdown';
import { ClockinCountdown } from './ClockinCountdown';

interface ClockinItemProps {
  /**
   * Passed just as the list holds it; the mapping happens inside the component.
   */
  item: ClockinRow;
  /** Tells what the user has earned. */
  showBottom?: boolean;
}

/** A challenge in a list. */
export function ClockinItem({ item, showBottom }: ClockinItemProps) {
  const row = mapRecord(ClockinBean, item);
  // `id` wins unless it is 0: a row with `id` 0 and `activity_id` 12 opens challenge 12.
  const open = () => globalRouter.push('clockinDetail', { id: row.id || row.activity_id });
  // The strip stands beside the pressable facts, not inside them, so its button has a press of its
  // own. The reward is divided by 100 for display: 1250 reads `12.5元`.
  return (
    <View style={styles.row}>
      <Touchable style={styles.facts} onPress={open}>
        <ImageExt
          source={{ uri: row.cover_img }}
          errorSource={globalImages.module_common_empty}
          resizeMode="cover"
          style={styles.cover}
        />
        <View style={globalStyles.flex}>
          <Text numberOfLines={2} style={styles.title}>
            {row.title}
          </Text>
          <Text style={styles.cycle}>{`活动周期${getCycle(row)}天`}</Text>
          <View style={globalStyles.rowItemBetweenCenter}>
            <ClockinCountdown item={row} />
            {!isIOS() && <PriceView price={row.price} fontSize={15} />}
          </View>
        </View>
      </Touchable>
      {showBottom && (
        <View style={styles.bottom}>
          {!isIOS() && <Text style={styles.bonus}>{`奖金：${row.reward / 100}元`}</Text>}
          <Button size="small" onPress={open}>
            查看活动
          </Button>
        </View>
      )}
    </View>
  );
}

/**
 * The title's height of 40 is two lines of 20, so a short title takes as much room as a long one
 * and rows stay alike. The bonus has a line height of 25, its height of 27 less two borders of 1,
 * which centres the text.
 */
const styles = StyleSheet.create({
  row: { padding: 15, borderBottomWidth: 0.5, borderColor: globalColors.splitLine, backgroundColor: 'white' },
  facts: { flexDirection: 'row', columnGap: 10 },
  cover: { width: 126, height: 85, borderRadius: 4 },
  title: { height: 40, fontSize: 15, lineHeight: 20, fontWeight: 'bold', color: globalColors.titleColor },
  cycle: { marginVertical: 5, fontSize: 12, color: globalColors.contentColor },
  bottom: {
    marginTop: 12,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    alignItems: 'center',
    columnGap: 10,
  },
  bonus: {
    height: 27,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 14,
    borderColor: globalColors.priceColor,
    fontSize: 12,
    lineHeight: 25,
    color: globalColors.priceColor,
  },
});
