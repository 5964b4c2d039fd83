/*
 * Draws one card of a list of courses, goods or classes, with its price and the commission on it.
 * The kind is not read from the record but handed in, and it settles the page that opens, the
 * shape of the cover and the lines under the title. A press anywhere on the card opens the detail
 * page and tells it the kind.
 */
import { CommissionTypeEnum, ShareGoodsTypeEnum as Kind } from '@common/distribute/distributeEnums';
import { mapRecord } from '@common/helper/load/mapRecord';
import { ImageExt, StyleSheet, TagText, Text, Touchable } from '@common/ui';
import { PriceView } from '@common/view/price/PriceView';
import { courseTags } from '@feature/course/view/courseTags';
import { View } from 'react-native';
import { DistributableBean } from '../bean/DistributableBean';

interface DistributableItemProps {
  /**
   * May lack fields, so it goes through mapRecord before anything is read.
   */
  data: Partial<DistributableBean>;
  kind: Kind;
  /** The same for all of a reply. */
  commissionType?: CommissionTypeEnum;
}

/** Something to recommend, and what that earns. Its own page has the button that does it. */
export function DistributableItem({ data, kind, commissionType }: DistributableItemProps) {
  const item = mapRecord(DistributableBean, data);
  const isGoods = kind === Kind.GOODS;
  // Whatever is neither a course nor goods opens the class page, so a new kind needs a branch of
  // its own here.
  const open = () => {
    // Only the id and the kind travel along, not the record.
    const target = { id: item.id, dis_type: kind };
    if (kind === Kind.COURSE) globalRouter.push('courseDetail', target);
    else if (isGoods) globalRouter.push('goodsDetail', target);
    else globalRouter.push('classesDetail', target);
  };
  // `||` also skips an empty string, so an empty cover_img gives way to cover_image and an empty
  // title to name. Number() lets a commissionType that arrives as text match as well; without one
  // it yields NaN, which equals nothing, so the amount is shown instead of the rate. The label at
  // the end is plain text: the press belongs to the card.
  return (
    <Touchable style={styles.card} onPress={open}>
      <View style={styles.top}>
        <ImageExt
          source={{ uri: item.cover_img || item.cover_image }}
          errorSource={globalImages.module_common_empty}
          style={[styles.cover, isGoods && styles.portrait]}
        />
        <View style={styles.texts}>
          <TagText
            tags={isGoods ? [] : courseTags({ is_discount: item.is_discount })}
            text={item.title || item.name}
            lineHeight={22}
            numberOfLines={2}
            style={styles.title}
          />
          {kind === Kind.COURSE && <Text style={styles.note}>共{item.periods_num}课时 |</Text>}
          {isGoods && (
            <Text numberOfLines={5} style={styles.note}>
              {item.instruction}
            </Text>
          )}
        </View>
      </View>
      <View style={styles.foot}>
        <PriceView price={item.price} />
        <PriceView price={item.underlined_price} isMidLinePrice />
        <View style={styles.commission}>
          {Number(commissionType) === CommissionTypeEnum.COMMISSION_RATE ? (
            <Text style={styles.note}>佣金比例：{item.commission_rate}%</Text>
          ) : (
            <>
              <Text style={styles.note}>佣金：</Text>
              <PriceView price={item.commission} isNeedShowFree={false} fontSize={14} />
            </>
          )}
        </View>
        <Text style={styles.button}>去分销</Text>
      </View>
    </Touchable>
  );
}

/**
 * `portrait` comes after `cover` in the style list, so goods get 85 by 119 instead of 109 by 73
 * and keep the corners and background. `commission` takes the width that is left in the foot,
 * which pushes the label to the right edge.
 */
const styles = StyleSheet.create({
  card: { marginTop: 10, marginHorizontal: 15, paddingHorizontal: 12, borderRadius: 10, backgroundColor: 'white' },
  top: { paddingVertical: 12, flexDirection: 'row', columnGap: 12 },
  cover: { width: 109, height: 73, borderRadius: 4, backgroundColor: globalColors.backgroundColor },
  portrait: { width: 85, height: 119 },
  texts: { flex: 1, rowGap: 6 },
  title: { fontSize: 15, fontWeight: 'bold', color: globalColors.titleColor },
  note: { fontSize: 12, lineHeight: 17, color: globalColors.supportColor },
  foot: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 6,
    borderTopWidth: 0.5,
    borderColor: globalColors.splitLine,
  },
  commission: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  button: {
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderRadius: 13,
    fontSize: 12,
    color: 'white',
    backgroundColor: globalColors.mainColor,
  },
});
