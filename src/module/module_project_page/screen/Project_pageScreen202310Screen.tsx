/*
 * Lays out the National Day campaign: a panel of coupons, offers and a present, followed by the
 * full class lists for the 24 and 25 exams. The lists are constants at module level, and each is
 * handed to its own Classes block, which remembers the open subject tab and shows that tab's
 * classes. The two offer buttons leave for the detail screen and tell it the year through index,
 * while the present button opens a popup on this page.
 */
import type { Picture } from '@common/res/globalImages';
import { StyleSheet } from '@common/ui';
import { useState } from 'react';
import { View } from 'react-native';
import { CampaignPage } from '../view/CampaignPage';
import { CampaignPicture, PictureButton } from '../view/CampaignPicture';
import { clickGotoQCTip } from '../view/CampaignQrPopup';
import { type ClassTab, classTab } from '../view/ClassTabs';
import { CouponPicture } from '../view/CouponPicture';
import { LinedClasses } from '../view/LinedClasses';
import { PictureTabs } from '../view/PictureTabs';

/**
 * Each entry is a subject tab: its name, two pictures for the tab itself, and pairs of class
 * picture and class id. The order here is the order of the tabs, and the first one is open at the
 * start because Classes begins at index 0. The item number in a picture's name is not its
 * position: item5 comes first and belongs to class 427, so move a picture and its id together.
 */
const classesOf24 = [
  classTab('数学', globalImages.module_Project_202310_SXSel, globalImages.module_Project_202310_SXNoSel, [
    [globalImages.module_Project_202310_24_item5, 427],
    [globalImages.module_Project_202310_24_item6, 428],
    [globalImages.module_Project_202310_24_item7, 429],
    [globalImages.module_Project_202310_24_item13, 430],
  ]),
  classTab('英语', globalImages.module_Project_202310_YYSel, globalImages.module_Project_202310_YYNoSel, [
    [globalImages.module_Project_202310_24_item1, 425],
    [globalImages.module_Project_202310_24_item2, 426],
    [globalImages.module_Project_202310_24_item3, 431],
    [globalImages.module_Project_202310_24_item4, 432],
  ]),
  classTab('政治', globalImages.module_Project_202310_ZZSel, globalImages.module_Project_202310_ZZNoSel, [
    [globalImages.module_Project_202310_24_item12, 433],
  ]),
  classTab('联报', globalImages.module_Project_202310_LBSel, globalImages.module_Project_202310_LBNoSel, [
    [globalImages.module_Project_202310_24_item8, 437],
    [globalImages.module_Project_202310_24_item9, 436],
    [globalImages.module_Project_202310_24_item10, 435],
    [globalImages.module_Project_202310_24_item11, 434],
  ]),
  classTab('专业课', globalImages.module_Project_202310_ZYKSel, globalImages.module_Project_202310_JYKNoSel, [
    [globalImages.module_Project_202310_24_item14, 403],
    [globalImages.module_Project_202310_24_item15, 404],
  ]),
];

/**
 * The same five subjects and tab pictures as for 24, with other classes under them: 6, 4, 2, 10
 * and 4 in tab order. Nothing links the two constants, so they may differ in length or order.
 */
const classesOf25 = [
  classTab('数学', globalImages.module_Project_202310_SXSel, globalImages.module_Project_202310_SXNoSel, [
    [globalImages.module_Project_202310_25_item1, 331],
    [globalImages.module_Project_202310_25_item2, 332],
    [globalImages.module_Project_202310_25_item3, 333],
    [globalImages.module_Project_202310_25_item10, 301],
    [globalImages.module_Project_202310_25_item11, 302],
    [globalImages.module_Project_202310_25_item12, 303],
  ]),
  classTab('英语', globalImages.module_Project_202310_YYSel, globalImages.module_Project_202310_YYNoSel, [
    [globalImages.module_Project_202310_25_item4, 329],
    [globalImages.module_Project_202310_25_item5, 330],
    [globalImages.module_Project_202310_25_item6, 262],
    [globalImages.module_Project_202310_25_item7, 263],
  ]),
  classTab('政治', globalImages.module_Project_202310_ZZSel, globalImages.module_Project_202310_ZZNoSel, [
    [globalImages.module_Project_202310_25_item8, 297],
    [globalImages.module_Project_202310_25_item9, 296],
  ]),
  classTab('联报', globalImages.module_Project_202310_LBSel, globalImages.module_Project_202310_LBNoSel, [
    [globalImages.module_Project_202310_25_item14, 346],
    [globalImages.module_Project_202310_25_item15, 379],
    [globalImages.module_Project_202310_25_item16, 344],
    [globalImages.module_Project_202310_25_item17, 345],
    [globalImages.module_Project_202310_25_item18, 383],
    [globalImages.module_Project_202310_25_item19, 314],
    [globalImages.module_Project_202310_25_item22, 341],
    [globalImages.module_Project_202310_25_item23, 361],
    [globalImages.module_Project_202310_25_item24, 342],
    [globalImages.module_Project_202310_25_item25, 343],
  ]),
  classTab('专业课', globalImages.module_Project_202310_ZYKSel, globalImages.module_Project_202310_JYKNoSel, [
    [globalImages.module_Project_202310_25_item13, 371],
    [globalImages.module_Project_202310_25_item20, 378],
    [globalImages.module_Project_202310_25_item21, 372],
    [globalImages.module_Project_202310_25_item26, 320],
  ]),
];

/**
 * The page mounts this twice, and each copy has a state of its own, so choosing a subject for 24
 * leaves the tab for 25 where it was. It needs at least one tab, since the first render already
 * reads tabs[0].classes.
 */
function Classes({ heading, name, tabs }: { heading: Picture; name: string; tabs: ClassTab[] }) {
  // An index into tabs, not a subject. It survives a change of the tabs prop, so giving a mounted
  // copy a shorter list could leave the index past the end, and reading classes would then throw.
  // Both uses pass a constant, which rules that out.
  const [tab, choose] = useState(0);
  // A fragment adds no view, so the heading, the tabs and the class panel are laid out directly by
  // the page, and the coloured ground lies behind the classes alone.
  return (
    <>
      <CampaignPicture source={heading} name={name} style={styles.heading} />
      <PictureTabs tabs={tabs} value={tab} style={styles.tabs} tabStyle={styles.tab} onChange={choose} />
      <View style={styles.classes}>
        <LinedClasses classes={tabs[tab].classes} line={globalImages.module_Project_202310_line2} />
      </View>
    </>
  );
}

/**
 * It has no vertical margin because the panel's gap already puts 25 points above and below it.
 */
const Line = () => <CampaignPicture source={globalImages.module_Project_202310_line} style={styles.line} />;
/**
 * Calling gotoDetail(24) during render only builds the press handler, and the navigation waits for
 * the press. Were routeTo called directly there, rendering the page would navigate. The index must
 * stay a number, since the detail screen compares it strictly with 24.
 */
const gotoDetail = (index: number) => () => routeTo('Project_pageScreen202310Detail', { index });
/**
 * The wrapper takes no arguments, so the press event is dropped and the popup receives just the
 * picture and its name.
 */
const getPresent = () => clickGotoQCTip({ source: globalImages.module_Project_202310_qc, name: '领取国庆福利' });

/** The week of the National Day: coupons, and the classes for two years' exams. */
export function Project_pageScreen202310Screen() {
  // The coupon ids run against the amounts: 2097 belongs to the 200 yuan picture and 2096 to the
  // 500 yuan one. Swap an id together with its picture and name, or a press will claim a coupon
  // other than the one shown.
  return (
    <CampaignPage title="国庆活动" color="#E5482D">
      <CampaignPicture source={globalImages.module_Project_202310_header} name="国庆活动" />
      <View style={styles.panel}>
        <CouponPicture
          id={2097}
          source={globalImages.module_Project_202310_coup1}
          name="领取 200 元优惠券"
          style={styles.coupon}
        />
        <CouponPicture
          id={2096}
          source={globalImages.module_Project_202310_coup2}
          name="领取 500 元优惠券"
          style={styles.coupon}
        />
        <Line />
        <CampaignPicture
          source={globalImages.module_Project_202310_active1Header}
          name="国庆特惠"
          style={styles.title}
        />
        <PictureButton
          source={globalImages.module_Project_202310_active1class1}
          name="24考研特惠班级"
          style={styles.offer}
          onPress={gotoDetail(24)}
        />
        <PictureButton
          source={globalImages.module_Project_202310_active1class2}
          name="25考研特惠班级"
          style={styles.offer}
          onPress={gotoDetail(25)}
        />
        <Line />
        <PictureButton
          source={globalImages.module_Project_202310_active1class3}
          name="领取国庆福利"
          style={styles.offer}
          onPress={getPresent}
        />
      </View>
      <Classes heading={globalImages.module_Project_202310_active2Header} name="24考研全部班级" tabs={classesOf24} />
      <Classes heading={globalImages.module_Project_202310_25_header} name="25考研全部班级" tabs={classesOf25} />
      <CampaignPicture source={globalImages.module_Project_202310_bottom} name="一战成硕" />
    </CampaignPage>
  );
}

/**
 * Five tabs of 61.5 take 307.5 of the 345.5 points, and space-between shares the remaining 38 as
 * four gaps of 9.5. A sixth tab would need 369 and no longer fit. The class panel has the same
 * 345.5 width so that its edges line up with the tabs.
 */
const styles = StyleSheet.create({
  panel: {
    width: 343,
    marginBottom: 20,
    paddingVertical: 20,
    gap: 25,
    alignItems: 'center',
    borderRadius: 20,
    backgroundColor: '#FFF3DC',
  },
  coupon: { width: 301 },
  line: { width: 324.5 },
  title: { width: 300 },
  offer: { width: 305 },
  heading: { width: 250 },
  tabs: { width: 345.5, marginTop: 15, justifyContent: 'space-between' },
  tab: { width: 61.5 },
  classes: { width: 345.5, marginBottom: 20, paddingBottom: 20, alignItems: 'center', backgroundColor: '#FFF3DC' },
});
