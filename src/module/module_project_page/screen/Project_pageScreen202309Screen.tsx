/*
 * Draws the September campaign: a coupon, a live course, two sections of classes under tabs and an
 * open course between them. A local component serves both sections and remembers the chosen tab of
 * each separately. It passes the index to the row of tab pictures and uses the same index to pick
 * the classes drawn below. Much of the layout relies on blocks that overlap, so the margins and
 * the stacking order in the styles belong together.
 */
import type { Picture } from '@common/res/globalImages';
import { StyleSheet } from '@common/ui';
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { CampaignPage } from '../view/CampaignPage';
import { CampaignPicture } from '../view/CampaignPicture';
import { type ClassTab, classTab } from '../view/ClassTabs';
import { CouponPicture } from '../view/CouponPicture';
import { CoursePicture } from '../view/CoursePicture';
import { LinedClasses } from '../view/LinedClasses';
import { PictureTabs } from '../view/PictureTabs';

/**
 * Tabs of the first section, with maths first and therefore open at the start. The first three
 * hold one class each and the last holds four, so the section grows when that tab is chosen, as
 * its height is not fixed.
 */
const camps = [
  classTab('数学', globalImages.module_Project_202309_active3sxSel, globalImages.module_Project_202309_active3sxNoSel, [
    [globalImages.module_Project_202309_active3Item1, 412],
  ]),
  classTab('英语', globalImages.module_Project_202309_active3yySel, globalImages.module_Project_202309_active3yyNoSel, [
    [globalImages.module_Project_202309_active3Item2, 410],
  ]),
  classTab('政治', globalImages.module_Project_202309_active3zzSel, globalImages.module_Project_202309_active3zzNoSel, [
    [globalImages.module_Project_202309_active3Item3, 413],
  ]),
  classTab('联报', globalImages.module_Project_202309_active3lbSel, globalImages.module_Project_202309_active3lbNoSel, [
    [globalImages.module_Project_202309_active3Item4, 417],
    [globalImages.module_Project_202309_active3Item5, 416],
    [globalImages.module_Project_202309_active3Item6, 415],
    [globalImages.module_Project_202309_active3Item7, 414],
  ]),
];

/**
 * Tabs of the second section. The order of tabs and classes is the one written here and does not
 * follow the picture names: Item13 belongs to politics and comes before Item9 to Item12.
 */
const subjects = [
  classTab('数学', globalImages.module_Project_202309_active5sxSel, globalImages.module_Project_202309_active5sxNoSel, [
    [globalImages.module_Project_202309_active5Item1, 429],
    [globalImages.module_Project_202309_active5Item2, 430],
    [globalImages.module_Project_202309_active5Item3, 427],
    [globalImages.module_Project_202309_active5Item4, 428],
  ]),
  classTab('英语', globalImages.module_Project_202309_active5yySel, globalImages.module_Project_202309_active5yyNoSel, [
    [globalImages.module_Project_202309_active5Item5, 431],
    [globalImages.module_Project_202309_active5Item6, 432],
    [globalImages.module_Project_202309_active5Item7, 426],
    [globalImages.module_Project_202309_active5Item8, 425],
  ]),
  classTab('政治', globalImages.module_Project_202309_active5zzSel, globalImages.module_Project_202309_active5zzNoSel, [
    [globalImages.module_Project_202309_active5Item13, 433],
  ]),
  classTab('联报', globalImages.module_Project_202309_active5lbSel, globalImages.module_Project_202309_active5lbNoSel, [
    [globalImages.module_Project_202309_active5Item9, 437],
    [globalImages.module_Project_202309_active5Item10, 436],
    [globalImages.module_Project_202309_active5Item11, 435],
    [globalImages.module_Project_202309_active5Item12, 414],
  ]),
  classTab(
    '专业课',
    globalImages.module_Project_202309_active5jykSel,
    globalImages.module_Project_202309_active5jykNoSel,
    [
      [globalImages.module_Project_202309_active5Item14, 404],
      [globalImages.module_Project_202309_active5Item15, 385],
      [globalImages.module_Project_202309_active5Item16, 261],
      [globalImages.module_Project_202309_active5Item17, 351],
    ],
  ),
];

/**
 * The parts in which the two sections differ. There is no index or handler among them, so the
 * screen cannot see or set the chosen tab.
 */
interface ClassesProps {
  heading: Picture;
  name: string;
  /**
   * Needs at least one entry, because the first render already reads the classes of the entry at
   * 0.
   */
  tabs: ClassTab[];
  /**
   * Sets the width of a single tab, chosen by the screen to suit the number of tabs.
   */
  tabStyle: StyleProp<ViewStyle>;
}

/**
 * Draws the tab row and the classes as two separate views, unlike a view that does both, so this
 * component has to keep them in step by giving both the same index.
 */
function Classes({ heading, name, tabs, tabStyle }: ClassesProps) {
  // Position in tabs. It stays valid because each caller passes one constant list; a list that
  // could shrink would need the index reset, or the lookup below would read past its end.
  const [tab, choose] = useState(0);
  // A press on a tab calls choose with the new position, and the next render looks up that tab's
  // classes. Choosing 3 in the first section, for example, draws the four classes of its last tab
  // with the line picture handed to LinedClasses.
  return (
    <View style={styles.section}>
      <CampaignPicture source={heading} name={name} style={styles.heading} />
      <PictureTabs tabs={tabs} value={tab} style={styles.tabs} tabStyle={tabStyle} onChange={choose} />
      <View style={styles.classes}>
        <LinedClasses classes={tabs[tab].classes} line={globalImages.module_Project_202309_line} />
      </View>
    </View>
  );
}

/** September: a live course to begin with, and the classes of the autumn. */
export function Project_pageScreen202309Screen() {
  // The coupon and the live course are children of the background pictures and are placed on them
  // by absolute position, so they add nothing to the height of those pictures. The two sections of
  // classes share no state.
  return (
    <CampaignPage title="开学季" color="#4C9BF5">
      <CampaignPicture source={globalImages.module_Project_202309_bg1} name="开学季" style={styles.above}>
        <CouponPicture
          id={1856}
          source={globalImages.module_Project_202309_coup1}
          name="领取 300 元优惠券"
          style={styles.coupon}
        />
      </CampaignPicture>
      <CampaignPicture source={globalImages.module_Project_202309_bg2} style={styles.first}>
        <CoursePicture
          id={983}
          source={globalImages.module_Project_202309_liveImg}
          name="开学第一课"
          style={styles.live}
        />
      </CampaignPicture>
      <Classes
        heading={globalImages.module_Project_202309_active3Header}
        name="考前突破班"
        tabs={camps}
        tabStyle={styles.camp}
      />
      <View style={styles.course}>
        <CampaignPicture
          source={globalImages.module_Project_202309_active4header}
          name="秋季公开课"
          style={styles.courseHeading}
        />
        <CoursePicture
          id={984}
          source={globalImages.module_Project_202309_active4Item}
          name="秋季复习规划课"
          style={styles.coursePicture}
        />
      </View>
      <Classes
        heading={globalImages.module_Project_202309_active5header}
        name="秋季全部班级"
        tabs={subjects}
        tabStyle={styles.subject}
      />
      <CampaignPicture source={globalImages.module_Project_202309_bottom} name="一战成硕" style={styles.bottom} />
    </CampaignPage>
  );
}

/**
 * Later siblings normally paint over earlier ones, so zIndex 1 is what keeps the first picture
 * above the one pulled up 37 beneath it, and a section with its rounded corners above the block
 * pulled up 25 behind it. The course heading starts 25 down, just where the covered strip ends.
 * Tabs share a row of 345: four of 80 leave 25 for three gaps, and five of 61 leave 40 for four
 * gaps of 10.
 */
const styles = StyleSheet.create({
  above: { zIndex: 1 },
  coupon: { position: 'absolute', top: 372, alignSelf: 'center', width: 329 },
  first: { marginTop: -37 },
  live: { position: 'absolute', top: 65, alignSelf: 'center', width: 335 },
  section: {
    zIndex: 1,
    width: '100%',
    paddingBottom: 20,
    alignItems: 'center',
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
    backgroundColor: '#4C9BF5',
  },
  heading: { width: 345 },
  tabs: { width: 345, marginTop: 15, justifyContent: 'space-between' },
  camp: { width: 80 },
  subject: { width: 61 },
  classes: {
    width: 345,
    paddingBottom: 20,
    alignItems: 'center',
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
    backgroundColor: '#1A69D2',
  },
  course: {
    width: '100%',
    height: 303,
    marginTop: -25,
    alignItems: 'center',
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
    backgroundColor: '#1A69D2',
  },
  courseHeading: { width: 318, marginTop: 25 },
  coursePicture: { width: 322, marginTop: 25 },
  bottom: { marginTop: -25 },
});
