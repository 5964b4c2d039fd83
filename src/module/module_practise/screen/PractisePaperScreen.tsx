/*
 * Lists the packages of papers page by page and opens the details of the one that is tapped. The
 * list fetches through getPaperList, and its rows come as partial records that the item maps to a
 * full bean before drawing. What stands at the lower right of a card, a mark, words or a price, is
 * chosen by State from the package's show type.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import type { ScreenProps } from '@common/navigation/routes';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { PriceView } from '@common/view/price/PriceView';
import { View } from 'react-native';
import { PractiseApi } from '../api/PractiseApi';
import { PaperShow, PractisePaperItemBean, showTypeEnum as Show } from '../bean/paperRecords';

/** Packages of papers. */
export function PractisePaperScreen(screen: ScreenProps<'practisePaper'>) {
  const { attr_val_id } = globalRouter.getParams(screen);
  // Both an absent id and the text '0' mean no narrowing, and the field is then left out
  // altogether. An id of '12' on page 1 sends page: 1 and attr_val_id: '12'; with '0' it sends
  // page: 1 alone. The comparison is with text because '0' is truthy in JavaScript.
  const scope = attr_val_id && attr_val_id !== '0' ? { attr_val_id } : {};
  return wrapWithSafe(
    <>
      <HeaderView title={'practisePaper'.itn()} />
      <RefreshListView
        onFetch={(page) => PractiseApi.getPaperList<Partial<PractisePaperItemBean>>({ page, ...scope })}
        renderItem={({ item }) => <PractisePaperItem data={item} />}
      />
    </>,
  );
}

function PractisePaperItem({ data }: { data: Partial<PractisePaperItemBean> }) {
  // The row may lack fields, so the drawing below reads from the mapped bean and not from data.
  const { id, name, practiceNum, exams_count, price, show } = mapRecord(PractisePaperItemBean, data);
  return (
    <Touchable style={styles.card} onPress={() => globalRouter.push('practisePaperDetail', { id })}>
      <View style={globalStyles.rowItemCenter}>
        <Picture source={globalImages.module_practise_ic_paper_item} style={styles.icon} />
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text style={styles.text}>{`共${exams_count}套`}</Text>
        <Picture source={globalImages.module_practise_ic_paper_item_arrow_right} style={styles.arrow} />
      </View>
      <View style={styles.line}>
        <Text style={styles.text}>{`${practiceNum}人已练习`}</Text>
        <State price={price} show={show} />
      </View>
    </Touchable>
  );
}

/**
 * Takes just the two fields that it needs, so the choice depends on nothing else in the package.
 */
function State({ price, show }: Pick<PractisePaperItemBean, 'price' | 'show'>) {
  // The nested show record is mapped on its own here before its type is read.
  const { type } = mapRecord(PaperShow, show);
  switch (type) {
    case Show.Deblocking:
      return <Picture source={globalImages.module_practise_deblocking} accessibilityLabel="已获取" />;
    // The package can be looked at but not bought, so the row invites to the details and names no
    // price.
    case Show.OnlyLook:
      return <Text style={styles.text}>了解详情</Text>;
    // Free shares the case of Price, so a free package also goes through PriceView with its own
    // price.
    case Show.Free:
    case Show.Price:
      return <PriceView price={price} />;
    // Here the price is a lowest one, which the 起 after it says. Both types share the layout, and
    // the member picture is added for VipPirce alone.
    case Show.UpPrice:
    case Show.VipPirce:
      return (
        <View style={globalStyles.rowItemCenter}>
          {type === Show.VipPirce && <Picture source={globalImages.module_practise_vip_free} style={styles.vip} />}
          <PriceView price={price} />
          <Text style={styles.text}>起</Text>
        </View>
      );
    // Types without a case leave the right side empty. The line has a minimum height, so such
    // cards don't become lower for lack of a picture.
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  card: { marginTop: 10, marginHorizontal: 15, padding: 15, borderRadius: 8, backgroundColor: 'white' },
  icon: { width: 20, height: 20, marginRight: 8 },
  name: { flex: 1, fontSize: 15, color: globalColors.titleColor },
  arrow: { width: 6, height: 10, marginLeft: 8 },
  line: { minHeight: 20, marginTop: 12, flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  text: { fontSize: 12, color: globalColors.supportColor },
  vip: { marginRight: 5 },
});
