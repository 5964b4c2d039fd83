/*
 * Draws the late September campaign: a coupon, a present behind a popup, and two sections of
 * classes under tabs. Both sections come from one local component that differs only in heading,
 * colours, tabs and tab width. Each instance keeps its own tab index, so a choice in one section
 * leaves the other alone. The tab tables are module constants and the screen has no state itself.
 */
import type { Picture } from '@common/res/globalImages';
import { GradientView, StyleSheet } from '@common/ui';
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { CampaignPage } from '../view/CampaignPage';
import { CampaignPicture, PictureButton } from '../view/CampaignPicture';
import { clickGotoQCTip } from '../view/CampaignQrPopup';
import { type ClassTab, ClassTabs, classTab } from '../view/ClassTabs';
import { CouponPicture } from '../view/CouponPicture';

/**
 * Four tabs for the first section. The index chosen in Classes is a position in this list, so the
 * first entry is the one open at the start. A tab with a single class still needs a list of pairs,
 * hence the double brackets around the politics entry.
 */
const courses = [
  classTab(
    '英语',
    globalImages.module_Project_20230925_active3_YYSel,
    globalImages.module_Project_20230925_active3_YYnoSel,
    [
      [globalImages.module_Project_20230925_active3_item1, 262],
      [globalImages.module_Project_20230925_active3_item2, 263],
    ],
  ),
  classTab(
    '数学',
    globalImages.module_Project_20230925_active3_SXSel,
    globalImages.module_Project_20230925_active3_SXnoSel,
    [
      [globalImages.module_Project_20230925_active3_item3, 301],
      [globalImages.module_Project_20230925_active3_item4, 302],
      [globalImages.module_Project_20230925_active3_item5, 303],
    ],
  ),
  classTab(
    '政治',
    globalImages.module_Project_20230925_active3_ZZSel,
    globalImages.module_Project_20230925_active3_ZZnoSel,
    [[globalImages.module_Project_20230925_active3_item6, 297]],
  ),
  classTab(
    '联报',
    globalImages.module_Project_20230925_active3_LBSel,
    globalImages.module_Project_20230925_active3_LBnoSel,
    [
      [globalImages.module_Project_20230925_active3_item7, 343],
      [globalImages.module_Project_20230925_active3_item8, 342],
      [globalImages.module_Project_20230925_active3_item9, 361],
      [globalImages.module_Project_20230925_active3_item10, 341],
    ],
  ),
];

/**
 * The same four subjects with other pictures and numbers, and a fifth tab at the end. One more tab
 * than in courses is why the tab width is passed in by the screen and not fixed in Classes.
 */
const best = [
  classTab(
    '英语',
    globalImages.module_Project_20230925_active4_YYSel,
    globalImages.module_Project_20230925_active4_YYnoSel,
    [
      [globalImages.module_Project_20230925_active4_item1, 329],
      [globalImages.module_Project_20230925_active4_item2, 330],
    ],
  ),
  classTab(
    '数学',
    globalImages.module_Project_20230925_active4_SXSel,
    globalImages.module_Project_20230925_active4_SXnoSel,
    [
      [globalImages.module_Project_20230925_active4_item3, 331],
      [globalImages.module_Project_20230925_active4_item4, 332],
      [globalImages.module_Project_20230925_active4_item5, 333],
    ],
  ),
  classTab(
    '政治',
    globalImages.module_Project_20230925_active4_ZZSel,
    globalImages.module_Project_20230925_active4_ZZnoSel,
    [[globalImages.module_Project_20230925_active4_item6, 296]],
  ),
  classTab(
    '联报',
    globalImages.module_Project_20230925_active4_LBSel,
    globalImages.module_Project_20230925_active4_LBnoSel,
    [
      [globalImages.module_Project_20230925_active4_item7, 344],
      [globalImages.module_Project_20230925_active4_item8, 345],
      [globalImages.module_Project_20230925_active4_item9, 346],
      [globalImages.module_Project_20230925_active4_item10, 379],
    ],
  ),
  classTab(
    '专业课',
    globalImages.module_Project_20230925_active4_JYKSel,
    globalImages.module_Project_20230925_active4_JYKnoSel,
    [
      [globalImages.module_Project_20230925_active4_item11, 314],
      [globalImages.module_Project_20230925_active4_item12, 383],
      [globalImages.module_Project_20230925_active4_item13, 320],
      [globalImages.module_Project_20230925_active4_item14, 371],
      [globalImages.module_Project_20230925_active4_item15, 378],
      [globalImages.module_Project_20230925_active4_item16, 372],
    ],
  ),
];

/**
 * What the two sections do not share. Widths, margins and the look of the class pictures are the
 * same for both and come straight from styles.
 */
interface ClassesProps {
  heading: Picture;
  name: string;
  /** Of the panel, from its top to its bottom. */
  colors: string[];
  /**
   * Should not be empty, as the section starts with the tab at position 0.
   */
  tabs: ClassTab[];
  /**
   * Mainly the width of a tab, which depends on how many tabs have to fit in the row.
   */
  tabStyle: StyleProp<ViewStyle>;
}

/**
 * Puts the heading picture directly on a gradient panel and leaves the tabs and the classes to
 * ClassTabs. The chosen tab is controlled from here: the index goes down as value and comes back
 * through onChange.
 */
function Classes({ heading, name, colors, tabs, tabStyle }: ClassesProps) {
  // Local on purpose of use: the component is mounted twice, and each mount has its own index. The
  // index is not reset if tabs change, which is fine while callers pass constant lists.
  const [tab, choose] = useState(0);
  return (
    <View style={styles.column}>
      <CampaignPicture source={heading} name={name} />
      <GradientView colors={colors} angle={180} style={styles.panel}>
        <ClassTabs
          tabs={tabs}
          value={tab}
          style={styles.tabs}
          tabStyle={tabStyle}
          classStyle={styles.class}
          onChange={choose}
        />
      </GradientView>
    </View>
  );
}

/**
 * Also passes closedBy, which the popup calls of the Qixi screen leave out; keep it when copying
 * this call if the popup should close in the same way.
 */
const getPresent = () =>
  clickGotoQCTip({ source: globalImages.module_Project_20230925_qc, name: '领取开学礼包', closedBy: 'cross' });

/** The end of September: coupons, and classes for those who begin early. */
export function Project_pageScreen20230925Screen() {
  // The first section lies on a plain View that has its own background, the second on a gradient,
  // so the colours given to Classes paint just the inner panel and not the band around it.
  return (
    <CampaignPage title="开学季" color="#ED5757">
      <CampaignPicture source={globalImages.module_Project_20230925_bg1} name="开学季" />
      <View style={styles.coupons}>
        <CouponPicture id={1829} source={globalImages.module_Project_20230925_coup1} name="领取 500 元优惠券" />
        <PictureButton
          source={globalImages.module_Project_20230925_coup2}
          name="领取开学礼包"
          style={styles.present}
          onPress={getPresent}
        />
      </View>
      <View style={styles.courses}>
        <Classes
          heading={globalImages.module_Project_20230925_active3Header}
          name="领学班与全程班"
          colors={['#ED5757', '#F7E2E2']}
          tabs={courses}
          tabStyle={styles.courseTab}
        />
      </View>
      <GradientView colors={['#FEB27E', '#FE3A2C']} angle={180} style={styles.best}>
        <Classes
          heading={globalImages.module_Project_20230925_active4Header}
          name="题名班与专业课"
          colors={['#FCCFB0', '#FFF2E2']}
          tabs={best}
          tabStyle={styles.bestTab}
        />
      </GradientView>
      <CampaignPicture source={globalImages.module_Project_20230925_bottom} name="一战成硕" />
    </CampaignPage>
  );
}

/**
 * The tab row is 326 wide and spreads its tabs. Four of 75 take 300 and leave 26 for three gaps,
 * almost 9 each; five of 50 take 250 and leave 76 for four gaps of 19. Courses moves up 25 over
 * the fixed height of the coupons band, and the column's top margin of 37 brings its heading 12
 * below the end of that band. The panel rounds only its bottom corners because the heading picture
 * joins it at the top.
 */
const styles = StyleSheet.create({
  coupons: {
    width: '100%',
    height: 264,
    marginTop: 15,
    paddingTop: 5,
    borderRadius: 10,
    backgroundColor: '#FF7D80',
  },
  present: { marginTop: 15 },
  courses: { width: '100%', marginTop: -25, alignItems: 'center', borderRadius: 10, backgroundColor: '#FFE9E5' },
  best: { width: '100%', alignItems: 'center' },
  column: { width: 350, marginTop: 37, marginBottom: 25 },
  panel: { paddingBottom: 20, alignItems: 'center', borderBottomLeftRadius: 18, borderBottomRightRadius: 18 },
  tabs: { width: 326, height: 37, marginTop: 15, justifyContent: 'space-between' },
  courseTab: { width: 75 },
  bestTab: { width: 50 },
  class: { width: 326, marginTop: 10 },
});
