/*
 * Shows the coupons as pictures but the classes as text rows, so titles and prices can be changed
 * here without new artwork. The number of the chosen subject is the only state: the tab row sets
 * it, and the same number picks the class list drawn below. Pressing a row opens that class by its
 * id, while the teacher picture opens a popup with a code.
 */
import { StyleSheet, Text, Touchable } from '@common/ui';
import { useState } from 'react';
import { View } from 'react-native';
import { CampaignPage } from '../view/CampaignPage';
import { CampaignPicture, PictureButton } from '../view/CampaignPicture';
import { clickGotoQCTip } from '../view/CampaignQrPopup';
import { CouponPicture } from '../view/CouponPicture';

/** Prices are in yuan, or say whom to ask. */
const classOf = (classid: number, title: string, oprice: string, price: string) => ({ classid, title, oprice, price });
/**
 * Stands in the price field, which is plain text that nothing calculates with. Class 216 therefore
 * reads 原价：7200 and 现价：详细请咨询.
 */
const ask = '详细请咨询';

/**
 * The order here is the order of the tabs. A name is both the text of its tab and its React key,
 * so no two subjects may share one; within a subject the same holds for class ids. The list must
 * not be empty, since the first render already reads the classes at place 0.
 */
const subjects = [
  {
    name: '数学',
    classes: [
      classOf(231, '2024考研数学|Tolvery题名班二期数学一三', '6990', '4990'),
      classOf(232, '2024考研数学|Tolvery题名班二期数学二', '6990', '4990'),
      classOf(156, '24考研数学领学班【数一三】', '1280', '1080'),
      classOf(157, '24考研数学领学班【数学二】', '1280', '1080'),
    ],
  },
  {
    name: '英语',
    classes: [
      classOf(223, '2024考研英语全程领学班二期英语一', '1280', '1080'),
      classOf(224, '2024考研英语全程领学班二期英语二', '1280', '1080'),
      classOf(227, '2024考研英语Tolvery题名班二期英语一', '6990', '4990'),
      classOf(228, '2024考研英语Tolvery题名班二期英语二', '6990', '4990'),
    ],
  },
  { name: '政治', classes: [classOf(187, '2024考研政治暑期全程班', '980', '420')] },
  {
    name: '专业课1V1',
    classes: [
      classOf(216, '24考研专业课1对1辅导定制课-20课时（普校版）', '7200', ask),
      classOf(214, '24考研专业课1对1辅导定制课-40课时（普校版）', '12800', ask),
      classOf(217, '24考研专业课1对1辅导定制课-60课时（普校版）', '19200', ask),
      classOf(218, '24考研专业课1对1辅导定制课-80课时（普校版）', '22400', ask),
      classOf(219, '24考研专业课1对1辅导定制课-100课时（普校版）', '28000', ask),
    ],
  },
];

/**
 * The whole row is the button. The buy picture has no press handler of its own, and its automatic
 * left margin pushes it to the right end of the price line.
 */
const Item = ({ classid, title, oprice, price }: ReturnType<typeof classOf>) => (
  <Touchable style={styles.item} onPress={() => routeTo('classesDetail', { id: classid })}>
    <Text style={styles.title}>{title}</Text>
    <View style={styles.prices}>
      <Text style={styles.former}> 原价：{oprice} </Text>
      <Text style={styles.price}> 现价：{price} </Text>
      <CampaignPicture source={globalImages.module_Project_202306_itemBuy} style={styles.buy} />
    </View>
  </Touchable>
);

/**
 * Unlike the popups of the May and July pages, this one passes closedBy, with the value 'foot'.
 */
const askTeacher = () =>
  clickGotoQCTip({
    source: globalImages.module_Project_202306_qc,
    name: '添加老师，定制暑期计划',
    closedBy: 'foot',
  });

/** June: coupons, and the summer's classes with their prices. */
export function Project_pageScreen202306Screen() {
  // A place in the subjects list, set only from the places of the tabs drawn from that list, so it
  // stays in range. Pressing 政治 sets 2, and subjects[2] then gives the single class 187.
  const [subject, choose] = useState(0);
  return (
    <CampaignPage title="六月专题" color="#FF5C7F">
      <CampaignPicture source={globalImages.module_Project_202306_headerBG} name="六月专题" />
      <CampaignPicture source={globalImages.module_Project_202306_headerBG3} name="优惠券限时领" />
      <View style={styles.coupons}>
        <CouponPicture
          id={872}
          source={globalImages.module_Project_202306_activeContent1}
          name="领取 50 元优惠券"
          style={styles.coupon}
        />
        <CouponPicture
          id={873}
          source={globalImages.module_Project_202306_activeContent2}
          name="领取 300 元优惠券"
          style={[styles.coupon, styles.middle]}
        />
        <CouponPicture
          id={874}
          source={globalImages.module_Project_202306_activeContent3}
          name="领取 800 元优惠券"
          style={styles.coupon}
        />
      </View>
      <PictureButton
        source={globalImages.module_Project_202306_activeContentBottom}
        name="添加老师，免费定制暑期计划"
        onPress={askTeacher}
      />
      <View style={styles.classes}>
        <CampaignPicture
          source={globalImages.module_Project_202306_contentHeader}
          name="暑期好课"
          style={styles.heading}
        />
        <View accessibilityRole="tablist" style={styles.tabs}>
          {subjects.map(({ name }, place) => (
            <Touchable
              key={name}
              accessibilityRole="tab"
              aria-selected={place === subject}
              style={[styles.tab, place === subject && styles.chosen]}
              onPress={() => choose(place)}
            >
              <Text style={[styles.tabText, place === subject && styles.chosenText]}>{name}</Text>
            </Touchable>
          ))}
        </View>
        {subjects[subject].classes.map((data) => (
          <Item key={data.classid} {...data} />
        ))}
      </View>
    </CampaignPage>
  );
}

/**
 * The coupon row takes its height from its width: 375 wide gives 375 × 0.376 = 141 high. The three
 * coupons fill it exactly, 30.5% + 39% + 30.5% = 100%, so widening one means narrowing another. An
 * unchosen tab still has a border, white on the white card; choosing it changes only the colour,
 * and the text does not shift by the border's width.
 */
const styles = StyleSheet.create({
  coupons: { width: '100%', aspectRatio: 1 / 0.376, flexDirection: 'row' },
  coupon: { width: '30.5%', height: '100%' },
  middle: { width: '39%' },
  classes: {
    width: 335,
    marginVertical: 20,
    paddingBottom: 10,
    alignItems: 'center',
    borderRadius: 5,
    backgroundColor: 'white',
  },
  heading: { width: 148, marginTop: 35 },
  tabs: {
    width: 315,
    height: 30,
    marginTop: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  tab: {
    height: 26,
    paddingHorizontal: 12,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: 'white',
    borderRadius: 13,
  },
  chosen: { borderColor: '#FF486F' },
  tabText: { fontSize: 12, color: globalColors.titleColor },
  chosenText: { color: '#FF486F' },
  item: {
    width: 315,
    marginVertical: 10,
    paddingVertical: 17,
    paddingLeft: 13,
    paddingRight: 10,
    borderRadius: 5,
    backgroundColor: '#F7F7F7',
  },
  title: { fontSize: 15, fontWeight: 'bold', color: globalColors.titleColor },
  prices: { marginTop: 15, flexDirection: 'row', alignItems: 'flex-end' },
  former: { fontSize: 12, color: '#999999', textDecorationLine: 'line-through' },
  price: { fontSize: 14, fontWeight: 'bold', color: 'red' },
  buy: { width: 74, marginLeft: 'auto', marginRight: 10 },
});
