/*
 * Picks one of several layouts by the kind of order and draws the bought items with it. The rules
 * in `sections` are tried against the store's data, and the component found gets the store and the
 * shop info. Most layouts are built from `Line`; those with a coupon per item add an `ItemCoupon`,
 * which writes the choice back to the store. An order without items draws nothing.
 */
import { ShopTypeEnum as Shop } from '@common/enum/ShopEnums';
import { decide, type Rules } from '@common/helper/value/decide';
import { OrderTypeEnum } from '@common/pay/payBeans';
import { StyleSheet, Text } from '@common/ui';
import { AmountRow } from '@common/view/price/AmountRow';
import { PriceView } from '@common/view/price/PriceView';
import { observer } from 'mobx-react-lite';
import type { ComponentProps, ComponentType } from 'react';
import { View } from 'react-native';
import type { PayConfirmBean } from '../../bean/PayConfirmBean';
import type { ShopInfoBean } from '../../bean/ShopInfoBean';
import type { PayConfirmStore } from '../../store/PayConfirmStore';
import { ItemCoupon } from './ItemCoupon';
import { PayBook } from './PayBook';

interface SectionProps {
  store: PayConfirmStore;
  info: ShopInfoBean;
}

/**
 * The price props are taken from `PriceView` itself, so their types follow it. `Line` passes them
 * on untouched, and one that is left out keeps the default of `PriceView`.
 */
interface LineProps extends Pick<ComponentProps<typeof PriceView>, 'price' | 'isEntityPrice' | 'isNeedShowFree'> {
  title: string;
  tag?: string;
  /** Stands below the title. */
  note?: string;
}

/** Something that is bought, and its price. */
const Line = ({ title, tag, note, ...price }: LineProps) => (
  <View style={styles.line}>
    {tag && <Text style={styles.tag}>{tag}</Text>}
    <View style={styles.name}>
      <Text style={styles.title}>{title}</Text>
      {note && <Text style={styles.note}>{note}</Text>}
    </View>
    <PriceView {...price} />
  </View>
);

/**
 * Each package shows `paid_price` and its number of lesson hours: a `product_number` of 12 gives
 * the note 12课时.
 */
const PayPeriod = ({ store, info }: SectionProps) =>
  info.items.map(({ id, title, product_number, paid_price }) => (
    <Line
      key={id}
      title={title}
      note={`${product_number}课时`}
      price={paid_price}
      isEntityPrice={store.data.isEntityGoods}
    />
  ));

/**
 * The index goes on to `store.userCoupon`, so it must stay the position in `info.items`; sorting
 * or filtering the list here would put the coupon on another item.
 */
const PayDiscount = ({ store, info }: SectionProps) =>
  info.items.map((item, index) => (
    <View key={item.id}>
      <Line title={item.title} price={item.price} isEntityPrice={store.data.isEntityGoods} />
      <AmountRow label="联报优惠" fen={item.discount_price} sign="-" isEntityPrice={store.data.isEntityGoods} />
      <ItemCoupon label="优惠券" {...{ store, item, index }} />
    </View>
  ));

/**
 * Like `PayDiscount`, but without the row for the joint discount.
 */
const PayPackage = ({ store, info }: SectionProps) =>
  info.items.map((item, index) => (
    <View key={item.id}>
      <Line title={item.title} price={item.price} isEntityPrice={store.data.isEntityGoods} />
      <ItemCoupon label="选择优惠券" {...{ store, item, index }} />
    </View>
  ));

/**
 * Shows the first item only, with that item's own price.
 */
const PayClasses = ({ store, info: { items } }: SectionProps) => (
  <Line title={items[0].title} price={items[0].price} isNeedShowFree={false} isEntityPrice={store.data.isEntityGoods} />
);

/**
 * The title is that of the first item, but the price is that of the whole order. Only two types
 * lead here, so whatever isn't a membership is tagged as a paper package.
 */
const PayVip = ({ store, info }: SectionProps) => (
  <Line
    tag={store.data.type === Shop.VIP ? '会员' : '套卷'}
    title={info.items[0].title}
    price={info.price}
    isEntityPrice={store.data.isEntityGoods}
  />
);

/**
 * The title of `clockinDetail` goes before that of the item if there is one. A `section_num` of 0
 * gives no note, rather than one that says 0 lessons.
 */
const PayNormal = ({ store, info }: SectionProps) => {
  const { title, section_num } = info.items[0];
  return (
    <Line
      title={store.clockinDetail?.title ?? title}
      note={section_num ? `共${section_num}课时` : undefined}
      price={info.price}
      isNeedShowFree={false}
      isEntityPrice={store.data.isEntityGoods}
    />
  );
};

/**
 * The order decides where rules overlap: a course package with a discount id gets `PayDiscount`,
 * not `PayPackage`. A `discountId` of 0 is falsy and passes on to the next rule. The last rule
 * accepts everything, so a new one has to stand before it.
 */
const sections: Rules<PayConfirmBean, ComponentType<SectionProps>> = [
  [({ type }) => type === Shop.GOODS, PayBook],
  [({ type }) => type === Shop.PERIODS_PACKAGE, PayPeriod],
  [({ discountId }) => discountId, PayDiscount],
  [({ order_type }) => order_type === OrderTypeEnum.CoursePackage, PayPackage],
  [({ type }) => type === Shop.CLASSES, PayClasses],
  [({ type }) => type === Shop.VIP || type === Shop.PAPER_PACKAGE, PayVip],
  [() => true, PayNormal],
];

/** What is about to be bought: each kind of product shows what counts for it. */
export const ProductSection = observer(({ store, info }: SectionProps) => {
  // The capital letter is needed, as JSX takes a lower-case name for a built-in element. The check
  // on `items` below protects the layouts that read `items[0]` straight away.
  const Section = decide(sections, store.data);
  return (
    Section &&
    info.items.length > 0 && (
      <View style={styles.section}>
        <Section store={store} info={info} />
      </View>
    )
  );
});

const styles = StyleSheet.create({
  section: { marginTop: 10, padding: 15, rowGap: 10, backgroundColor: 'white' },
  line: { minHeight: 30, flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, marginRight: 12 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '600', color: globalColors.titleColor },
  note: { marginTop: 4, fontSize: 12, color: globalColors.supportColor },
  tag: {
    marginRight: 8,
    paddingHorizontal: 5,
    borderRadius: 3,
    fontSize: 11,
    lineHeight: 18,
    color: 'white',
    backgroundColor: '#FF7A1A',
    overflow: 'hidden',
  },
});
