/*
 * Draws the Qixi campaign, a column of pictures with classes, two coupons, a wall of moving wishes
 * and a panel of classes by exam year. The screen itself holds no state: its content is constant,
 * and whatever changes on it lives in the views it uses. The two picture buttons lead to the same
 * popup function with different pictures. The class tables are built at module load, so
 * globalImages has to exist before this module is imported.
 */
import { GradientView, StyleSheet } from '@common/ui';
import { View } from 'react-native';
import { BarrageView } from '../view/BarrageView';
import { CampaignPage } from '../view/CampaignPage';
import { CampaignPicture, PictureButton } from '../view/CampaignPicture';
import { clickGotoQCTip } from '../view/CampaignQrPopup';
import { type ClassPicture, ClassPictures } from '../view/ClassPictures';
import { classTab } from '../view/ClassTabs';
import { CouponPicture } from '../view/CouponPicture';
import { ExamYearClasses } from '../view/ExamYearClasses';

/**
 * The wall shows only these fixed lines. Pressing the wish button opens a popup and adds nothing
 * here, so a new wish appears only when this list is edited.
 */
const wishes = [
  '表白Tolveryyyds！',
  '刘宝保佑我上岸',
  '小马老师我超级爱你',
  'Tolvery加油！',
  '刘宇林世界第一帅气',
  '感谢Tolvery，老师很负责',
  '一战成硕，我们都是研究生',
];

/**
 * Artwork for the year switch of the last panel, 2024 before 2025, the order in which tiers lists
 * its years. An entry names no key of tiers, so a reordering here has to be weighed against how
 * the switch maps its tabs.
 */
const years = [
  {
    name: '2024考研',
    chosen: globalImages.module_Project_20230803_select24Btn,
    other: globalImages.module_Project_20230803_noselect24Btn,
  },
  {
    name: '2025考研',
    chosen: globalImages.module_Project_20230803_select25Btn,
    other: globalImages.module_Project_20230803_noselect25Btn,
  },
];

/**
 * Fixes the name and the two looks of one tab and leaves only the classes open, so the tab looks
 * the same under 24 and 25. These three helpers are constants called while the module loads and
 * must therefore stand above tiers; moved below it, they would throw a ReferenceError on import.
 */
const all = (classes: ClassPicture[]) =>
  classTab('全科', globalImages.module_Project_20230803_qkSel, globalImages.module_Project_20230803_qkNoSel, classes);
/**
 * In this call and its two siblings the Sel picture goes before the NoSel one. The compiler
 * accepts either order, so take care when copying a helper for a new tab.
 */
const full = (classes: ClassPicture[]) =>
  classTab('全程', globalImages.module_Project_20230803_qcSel, globalImages.module_Project_20230803_qcNoSel, classes);
/**
 * The last tab of either year. Changing its pictures or name here changes both years at once.
 */
const best = (classes: ClassPicture[]) =>
  classTab('题名', globalImages.module_Project_20230803_tvSel, globalImages.module_Project_20230803_tvNoSel, classes);

/**
 * Tabs by exam year, in the same order under both: all, full, best. The number of classes may
 * differ from year to year; the first tab has three under 24 and two under 25. Classes keep the
 * order written here, which is not that of the picture names: under 25 the full tab runs qcitem4,
 * 2, 3, 6. Each picture must stay with the number beside it when rows are moved.
 */
const tiers = {
  24: [
    all([
      [globalImages.module_Project_20230803_24_qkitem1, 389],
      [globalImages.module_Project_20230803_24_qkitem2, 380],
      [globalImages.module_Project_20230803_24_qkitem3, 390],
    ]),
    full([
      [globalImages.module_Project_20230803_24_qcitem1, 362],
      [globalImages.module_Project_20230803_24_qcitem2, 336],
      [globalImages.module_Project_20230803_24_qcitem3, 335],
      [globalImages.module_Project_20230803_24_qcitem5, 334],
    ]),
    best([
      [globalImages.module_Project_20230803_24_tvitem1, 363],
      [globalImages.module_Project_20230803_24_tvitem2, 340],
      [globalImages.module_Project_20230803_24_tvitem3, 339],
      [globalImages.module_Project_20230803_24_tvitem4, 338],
    ]),
  ],
  25: [
    all([
      [globalImages.module_Project_20230803_25_qkitem1, 401],
      [globalImages.module_Project_20230803_25_qkitem2, 388],
    ]),
    full([
      [globalImages.module_Project_20230803_25_qcitem4, 342],
      [globalImages.module_Project_20230803_25_qcitem2, 343],
      [globalImages.module_Project_20230803_25_qcitem3, 361],
      [globalImages.module_Project_20230803_25_qcitem6, 341],
    ]),
    best([
      [globalImages.module_Project_20230803_25_tvitem1, 379],
      [globalImages.module_Project_20230803_25_tvitem2, 346],
      [globalImages.module_Project_20230803_25_tvitem3, 345],
      [globalImages.module_Project_20230803_25_tvitem4, 344],
    ]),
  ],
};

/**
 * The picture is looked up when the button is pressed, not when the module loads, because the call
 * sits inside the arrow function. The same holds for makeWish.
 */
const getPresent = () => clickGotoQCTip({ source: globalImages.module_Project_20230803_qc1, name: '领取七夕福利' });
/**
 * Differs from getPresent only in the picture and the name it hands over, so the popup itself is
 * shared.
 */
const makeWish = () => clickGotoQCTip({ source: globalImages.module_Project_20230803_qc2, name: '说出你的心愿' });

/** Qixi: classes for two, and the wishes of those who study together. */
export function Project_pageScreen20230803Screen() {
  // The first panel nests three levels: the outer picture holds the inner one, and the inner one
  // holds classes, contact button and coupons as its children. Moving a child out of its picture
  // would take it off that background. ExamYearClasses receives the tabs of both years together,
  // and so this screen needs no year of its own.
  return (
    <CampaignPage title="七夕活动" color="#F4538F">
      <CampaignPicture source={globalImages.module_Project_20230803_headerbg1} name="七夕活动" />
      <CampaignPicture source={globalImages.module_Project_20230803_headerbg2} style={styles.couples}>
        <CampaignPicture source={globalImages.module_Project_20230803_headerbg22} name="双人同行" style={styles.panel}>
          <ClassPictures
            style={styles.classForTwo}
            classes={[
              [globalImages.module_Project_20230803_header2Item1, 414],
              [globalImages.module_Project_20230803_header2Item2, 415],
              [globalImages.module_Project_20230803_header2Item3, 417],
              [globalImages.module_Project_20230803_header2Item4, 416],
            ]}
          />
          <PictureButton
            source={globalImages.module_Project_20230803_header2Connet}
            name="联系老师，领取七夕福利"
            style={styles.contact}
            onPress={getPresent}
          />
          <CampaignPicture source={globalImages.module_Project_20230803_header2Tip} style={styles.cut} />
          <CampaignPicture
            source={globalImages.module_Project_20230803_header2Tip2}
            name="七夕优惠券"
            style={styles.couponsHeading}
          />
          <View style={styles.coupons}>
            <CouponPicture
              id={1744}
              source={globalImages.module_Project_20230803_header2Coup1}
              name="领取 77 元优惠券"
              style={styles.coupon}
            />
            <CouponPicture
              id={1745}
              source={globalImages.module_Project_20230803_header2Coup2}
              name="领取 177 元优惠券"
              style={styles.coupon}
            />
          </View>
        </CampaignPicture>
        <CampaignPicture source={globalImages.module_Project_20230803_header2H} name="七夕心愿墙" />
      </CampaignPicture>
      <CampaignPicture
        source={globalImages.module_Project_20230803_tip2}
        name="说出你的心愿"
        style={styles.wishHeading}
      />
      <CampaignPicture source={globalImages.module_Project_20230803_tip3} />
      <View style={styles.wishes}>
        <BarrageView list={wishes} />
      </View>
      <PictureButton
        source={globalImages.module_Project_20230803_tip4}
        name="我也要许愿"
        style={styles.wish}
        onPress={makeWish}
      />
      <CampaignPicture source={globalImages.module_Project_20230803_tip3} />
      <CampaignPicture
        source={globalImages.module_Project_20230803_tip5}
        name="和 TA 一起选班"
        style={styles.classesHeading}
      />
      <GradientView colors={['#FF6AA1', '#F9EDCE']} angle={180} style={styles.classes}>
        <ExamYearClasses label={globalImages.module_Project_20230803_tuijian} years={years} tabs={tiers} />
      </GradientView>
      <CampaignPicture source={globalImages.module_Project_20230803_bottom} name="愿你们都上岸" style={styles.bottom} />
    </CampaignPage>
  );
}

/**
 * Two steps of -50 pull the second background over the first and the inner panel over the top of
 * the second; the panel's top padding of 80 then keeps its content clear of its upper edge. In the
 * coupon row two pictures of 131 take 262 of 270, which leaves a gap of 8 between them.
 * BarrageView is given no size, so the wishes box sets 366 by 188, and its hidden overflow cuts
 * off wishes that run past the rounded edge.
 */
const styles = StyleSheet.create({
  couples: { marginTop: -50, alignItems: 'center' },
  panel: { width: 288, marginTop: -50, paddingTop: 80, alignItems: 'center' },
  classForTwo: { width: 264, marginBottom: 10 },
  contact: { width: 263 },
  cut: { width: 264, marginTop: 14 },
  couponsHeading: { width: 154, marginVertical: 8 },
  coupons: { width: 270, flexDirection: 'row', justifyContent: 'space-between' },
  coupon: { width: 131 },
  wishHeading: { width: 246 },
  wishes: {
    width: 366,
    height: 188,
    marginVertical: 10,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: 'white',
  },
  wish: { width: 134, marginBottom: 12 },
  classesHeading: { width: 300, marginVertical: 10 },
  classes: { width: 336, paddingBottom: 10, alignItems: 'center', borderRadius: 12 },
  bottom: { marginTop: 25 },
});
