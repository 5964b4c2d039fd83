/*
 * Shows a popup with the prizes of the user, fetched by the list itself, and offers an action by
 * the kind of prize. The view does not carry out the actions: it closes itself and hands the prize
 * to one of two callbacks, which lead to customer service or to choosing an address.
 */
import { Picture, StyleSheet, Text } from '@common/ui';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { View } from 'react-native';
import { LuckApi, type MyPrize, PrizeKind } from '../api/LuckApi';
import { CampaignPicture, PictureButton } from './CampaignPicture';
import { CrossBelow } from './CrossBelow';

interface Lucky202309MyListViewProps {
  selectAddress(prize: MyPrize): void;
  gotoServe(prize: MyPrize): void;
}

/** What the user has won at the grid, and whom to tell. */
export function Lucky202309MyListView({ selectAddress, gotoServe }: Lucky202309MyListViewProps) {
  // Closes the list before the callback runs, so that whatever the callback opens is not closed
  // along with it.
  const serve = (prize: MyPrize) => {
    closeModal();
    gotoServe(prize);
  };
  // Closes the list in either case, but asks for an address just when the prize has none yet. For
  // a prize with an address the button therefore does nothing more than close.
  const take = (prize: MyPrize) => {
    closeModal();
    if (!prize.address) selectAddress(prize);
  };
  // SERVICE and GOODS get a button each; a prize of another kind shows its picture and name alone.
  const renderItem = ({ item: prize }: { item: MyPrize }) => (
    <View style={styles.row}>
      <Picture source={{ uri: prize.price_image }} style={styles.picture} />
      <Text numberOfLines={2} style={styles.name}>
        {prize.price_name}
      </Text>
      {prize.price_type === PrizeKind.SERVICE && (
        <PictureButton
          source={globalImages.module_Project_lucky_myListServe}
          name="联系客服"
          style={styles.serve}
          onPress={() => serve(prize)}
        />
      )}
      {prize.price_type === PrizeKind.GOODS && (
        <PictureButton
          source={globalImages.module_Project_lucky_getImg}
          name="领取"
          style={styles.take}
          onPress={() => take(prize)}
        />
      )}
    </View>
  );
  return (
    <View style={styles.popup}>
      <CampaignPicture source={globalImages.module_Project_lucky_myListHeader} name="我的奖品" style={styles.header} />
      <View style={styles.list}>
        <RefreshListView<MyPrize>
          onFetch={() => LuckApi.getPriList2()}
          enableLoadMore={false}
          placeHolderProps={{ emptyText: '还没有奖品，快去抽奖吧' }}
          renderItem={renderItem}
        />
      </View>
      <CrossBelow />
    </View>
  );
}

/**
 * Header and list share the width of 303 and must change together. The list rounds its bottom
 * corners alone, so that it joins the header, and hides the overflow to keep rows inside them.
 * Five rows of 60 fill its height of 300.
 */
const styles = StyleSheet.create({
  popup: { alignItems: 'center' },
  header: { width: 303 },
  list: {
    width: 303,
    height: 300,
    borderBottomLeftRadius: 14,
    borderBottomRightRadius: 14,
    overflow: 'hidden',
    backgroundColor: 'white',
  },
  row: { height: 60, marginHorizontal: 12, flexDirection: 'row', alignItems: 'center' },
  picture: { width: 40, height: 40 },
  name: { flex: 1, marginHorizontal: 10, fontSize: 12, fontWeight: 'bold', color: globalColors.titleColor },
  serve: { width: 83 },
  take: { width: 54 },
});
