/*
 * Shows the user's avatar and name, entries that open the order list at a given tab, and a list of
 * further offers. Counts and offers come from a store made for this page, the user from the
 * account store. As an observer the page draws again when what it reads from them changes.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import { Badge, ImageBackground, ImageExt, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { ScrollView, View } from 'react-native';
import { GroupBuyType } from '../enum/GroupEnums';
import { MyGroupStore } from '../store/MyGroupStore';
import { GroupOfferItem } from './GroupOfferItem';

/** The user's group buys by their state, and what else there is. */
export const MyGroupPageContainer = observer(() => {
  // The store is passed as a function, which leaves its making to usePageStore; an instance
  // written here directly would be made anew at each render.
  const { counts, offers } = usePageStore(() => new MyGroupStore());
  // The tab in an entry is not its position, as the third one opens tab 5, so entries can be
  // reordered without changing where they lead. The titles are their keys and have to differ.
  const { avatar, nickname } = globalStore.accountStore.userInfo;
  // `page`: the tab of the order list.
  const entries = [
    { title: '待支付', image: globalImages.module_group_pay, count: counts.wait_for_pay, page: 1 },
    { title: '拼团中', image: globalImages.module_group_spell, count: counts.spelling, page: 2 },
    { title: '交易完成', image: globalImages.module_group_already, count: counts.finished, page: 5 },
    { title: '全部订单', image: globalImages.module_group_order, count: 0, page: 0 },
  ];
  // The offers are of mixed kinds, so isGoods is decided for each from its type. They are keyed by
  // position, so after an insertion or a change of order a row is reused for another offer.
  return (
    <ScrollView style={globalStyles.flex}>
      <ImageBackground source={globalImages.module_group_bg} resizeMode="stretch" style={styles.head}>
        <ImageExt source={{ uri: avatar }} size={52} style={styles.avatar} />
        <Text style={styles.name}>{nickname}</Text>
      </ImageBackground>
      <View style={styles.card}>
        {entries.map(({ title, image, count, page }) => (
          <Touchable
            key={title}
            style={styles.entry}
            onPress={() => globalRouter.push('orderList', { from: 'group', page })}
          >
            <View>
              <Picture source={image} style={styles.icon} />
              <Badge text={count} size={18} dotColor="transparent" textStyle={styles.badgeText} style={styles.badge} />
            </View>
            <Text style={styles.entryText}>{title}</Text>
          </Touchable>
        ))}
      </View>
      <View style={styles.divider}>
        <Bars />
        <Picture source={globalImages.module_group_love} style={styles.heart} />
        <Text accessibilityRole="header" style={styles.like}>
          你可能还喜欢
        </Text>
        <Bars isFalling />
      </View>
      {offers.map((offer, index) => (
        <GroupOfferItem key={index} data={offer} isGoods={offer.type === GroupBuyType.GOODS} />
      ))}
    </ScrollView>
  );
});

/**
 * The heights rise from 6 to 12 and serve as the keys in Bars, so no two bars may have the same
 * one.
 */
const bars = [
  { width: 2, height: 6, backgroundColor: '#ffe9e9' },
  { width: 2, height: 8, backgroundColor: '#ffcde9' },
  { width: 2, height: 12, backgroundColor: '#ff9fa5' },
];

/**
 * One array serves both sides of the heading: isFalling reverses the row, so that the highest bar
 * is the one nearest the middle on either side.
 */
const Bars = ({ isFalling }: { isFalling?: boolean }) => (
  <View style={[styles.bars, isFalling && styles.falling]}>
    {bars.map((bar) => (
      <View key={bar.height} style={bar} />
    ))}
  </View>
);

/**
 * The line height of name equals the avatar's size of 52, which centres the nickname beside it
 * although head aligns its items at the top. The badge is positioned absolutely, so it does not
 * move the icon: it starts 17 into the icon's width of 21 and 8 above it, over the upper right
 * corner.
 */
const styles = StyleSheet.create({
  head: { height: 110, paddingTop: 30, paddingHorizontal: 20, flexDirection: 'row', alignItems: 'flex-start' },
  avatar: { borderRadius: 26 },
  name: { marginLeft: 12, fontSize: 18, lineHeight: 52, color: 'white' },
  card: {
    height: 85,
    marginTop: 15,
    marginHorizontal: 10,
    flexDirection: 'row',
    borderRadius: 8,
    backgroundColor: 'white',
  },
  entry: { flex: 1, justifyContent: 'center', alignItems: 'center', rowGap: 8 },
  icon: { width: 21, height: 20 },
  badge: { position: 'absolute', top: -8, left: 17, borderWidth: 1, borderColor: '#FF2B4E' },
  badgeText: { color: '#FF2B4E' },
  entryText: { fontSize: 12, color: '#595959' },
  divider: { marginVertical: 20, flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  bars: { flexDirection: 'row', alignItems: 'center', columnGap: 3 },
  falling: { flexDirection: 'row-reverse' },
  heart: { width: 15, height: 15, marginLeft: 10 },
  like: { marginLeft: 5, marginRight: 10, fontSize: 16, color: globalColors.mainColor },
});
