/*
 * Serves two exam years from one layout: the chosen year is the key into two tables, one for the
 * cover and one for the offers beneath it. The year and the open subject tab both come from
 * useExamYear, and the header and the offers call back into that hook to change them. A new choice
 * of year swaps colour, pictures, coupon, classes and help code together. A few offsets and one
 * bar colour are chosen by comparing the year in the page itself, so a further year needs more
 * than new table entries.
 */
import { StyleSheet } from '@common/ui';
import { View } from 'react-native';
import { type ExamYear, useExamYear } from '../store/examYears';
import { summerTabs } from '../store/summerClasses';
import { CampaignPage } from '../view/CampaignPage';
import { CampaignPicture, PictureButton } from '../view/CampaignPicture';
import { clickGotoQCTip } from '../view/CampaignQrPopup';
import { CouponPicture } from '../view/CouponPicture';
import { ExamYearOffers, type ExamYearOffersBean } from '../view/ExamYearOffers';
import { ExamYearTabs } from '../view/ExamYearTabs';

/**
 * English and maths hold a picture and a list of classes, so their lengths may differ: maths has
 * two for 24 and three for 25. Politics holds one picture with one id. The pictures given to
 * summerTabs carry no ids, so keep their order, even where SX6 stands before SX5. There are four
 * title pairs and four picture lists, in the same subject order. The pairs are turned round
 * between the years: Sel comes first for 24 and NoS for 25, and label follows the first of the
 * pair.
 */
const offers: Record<ExamYear, ExamYearOffersBean> = {
  24: {
    choicesHeading: globalImages.module_Project_2023618_24_active3Header,
    english: [
      globalImages.module_Project_202307_24_active3Item1,
      [
        [globalImages.module_Project_2023618_24_active3RightYY1, 327],
        [globalImages.module_Project_2023618_24_active3RightYY2, 328],
      ],
    ],
    maths: [
      globalImages.module_Project_202307_24_active3Item2,
      [
        [globalImages.module_Project_2023618_24_active3RightSY1, 321],
        [globalImages.module_Project_2023618_24_active3RightSY2, 322],
      ],
    ],
    politics: [globalImages.module_Project_202307_24_active3Item3, 347],
    help: globalImages.module_Project_202307_24_active3Btn,
    ground: globalImages.module_Project_202307_24_active4BG,
    heading: globalImages.module_Project_202307_24_active4Header,
    classes: [
      [globalImages.module_Project_202307_24_active4item1, 334],
      [globalImages.module_Project_202307_24_active4item2, 335],
      [globalImages.module_Project_202307_24_active4item3, 336],
      [globalImages.module_Project_202307_24_active4item4, 338],
      [globalImages.module_Project_202307_24_active4item5, 339],
      [globalImages.module_Project_202307_24_active4item6, 340],
    ],
    label: globalImages.module_Project_202307_active5titleTJSel,
    subjects: summerTabs(
      24,
      [
        [globalImages.module_Project_202307_active5titleSXSel, globalImages.module_Project_202307_active5titleSXNoS],
        [globalImages.module_Project_202307_active5titleYYSel, globalImages.module_Project_202307_active5titleYYNoS],
        [globalImages.module_Project_202307_active5titleZZSel, globalImages.module_Project_202307_active5titleZZNoS],
        [globalImages.module_Project_202307_active5titleJYKSel, globalImages.module_Project_202307_active5titleJYKNoS],
      ],
      [
        [
          globalImages.module_Project_202307_24_classSX1,
          globalImages.module_Project_202307_24_classSX2,
          globalImages.module_Project_202307_24_classSX3,
          globalImages.module_Project_202307_24_classSX4,
        ],
        [
          globalImages.module_Project_202307_24_classYY1,
          globalImages.module_Project_202307_24_classYY2,
          globalImages.module_Project_202307_24_classYY3,
          globalImages.module_Project_202307_24_classYY4,
        ],
        [globalImages.module_Project_202307_24_classZZ1, globalImages.module_Project_202307_24_classZZ2],
        [globalImages.module_Project_202307_24_classJYK],
      ],
    ),
    bottom: globalImages.module_Project_202307_24_BottomBG,
  },
  25: {
    choicesHeading: globalImages.module_Project_202307_25_active3Header,
    english: [
      globalImages.module_Project_202307_25_active3Item1,
      [
        [globalImages.module_Project_2023618_25_active3RightYY1, 262],
        [globalImages.module_Project_2023618_25_active3RightYY2, 263],
      ],
    ],
    maths: [
      globalImages.module_Project_202307_25_active3Item2,
      [
        [globalImages.module_Project_2023618_25_active3RightSY1, 301],
        [globalImages.module_Project_2023618_25_active3RightSY2, 302],
        [globalImages.module_Project_2023618_25_active3RightSY3, 303],
      ],
    ],
    politics: [globalImages.module_Project_202307_25_active3Item3, 297],
    help: globalImages.module_Project_202307_25_active3Btn,
    ground: globalImages.module_Project_202307_25_active4BG,
    heading: globalImages.module_Project_202307_25_active5_header,
    classes: [
      [globalImages.module_Project_202307_25_active4item1, 341],
      [globalImages.module_Project_202307_25_active4item2, 342],
      [globalImages.module_Project_202307_25_active4item3, 343],
    ],
    label: globalImages.module_Project_202307_active5titleTJNoS,
    subjects: summerTabs(
      25,
      [
        [globalImages.module_Project_202307_active5titleSXNoS, globalImages.module_Project_202307_active5titleSXSel],
        [globalImages.module_Project_202307_active5titleYYNoS, globalImages.module_Project_202307_active5titleYYSel],
        [globalImages.module_Project_202307_active5titleZZNoS, globalImages.module_Project_202307_active5titleZZSel],
        [globalImages.module_Project_202307_active5titleJYKNoS, globalImages.module_Project_202307_active5titleJYKSel],
      ],
      [
        [
          globalImages.module_Project_202307_25_classSX1,
          globalImages.module_Project_202307_25_classSX2,
          globalImages.module_Project_202307_25_classSX3,
          globalImages.module_Project_202307_25_classSX4,
          globalImages.module_Project_202307_25_classSX6,
          globalImages.module_Project_202307_25_classSX5,
        ],
        [
          globalImages.module_Project_202307_25_classYY1,
          globalImages.module_Project_202307_25_classYY4,
          globalImages.module_Project_202307_25_classYY2,
          globalImages.module_Project_202307_25_classYY3,
        ],
        [globalImages.module_Project_202307_25_classZZ1, globalImages.module_Project_202307_25_classZZ2],
        [
          globalImages.module_Project_202307_25_classJYK1,
          globalImages.module_Project_202307_25_classJYK2,
          globalImages.module_Project_202307_25_classJYK3,
        ],
      ],
    ),
    bottom: globalImages.module_Project_202307_25_BottomBG,
  },
};

/**
 * Must have the same years as the offers above. For a year without an entry the lookup gives
 * undefined, and taking the fields out of it throws before anything is drawn. The coupon id and
 * the coupon picture belong together, so change them as a pair.
 */
const covers = {
  24: {
    color: '#0B8FD9',
    ground: globalImages.module_Project_202307_24_bg1,
    title: globalImages.module_Project_202307_activeHeader1,
    coupon: globalImages.module_Project_202307_24_bg1Item,
    couponId: 1306,
    code: globalImages.module_Project_202307_24_QC,
  },
  25: {
    color: '#7A52E8',
    ground: globalImages.module_Project_202307_25_bg1,
    title: globalImages.module_Project_202307_25_activeHeader1,
    coupon: globalImages.module_Project_202307_25_bg1Item,
    couponId: 1307,
    code: globalImages.module_Project_202307_25_QC,
  },
};

/** Both look the same, whichever is chosen. */
const years = [globalImages.module_Project_202307_24icon, globalImages.module_Project_202307_25icon].map(
  (source, place) => ({ name: `${24 + place}考研`, chosen: source, other: source }),
);

/** July: the summer's classes for this year's exam and for the next. */
export function Project_pageScreen202307Screen() {
  // One call supplies both choices, and the page adds no state of its own, so the header tabs and
  // the offers cannot disagree about the year.
  const { year, chooseYear, tab, chooseTab } = useExamYear();
  // Taken afresh on each render. With 25 chosen this gives the violet #7A52E8, coupon 1307 and the
  // code picture for 25, which the help button below then uses.
  const { color, ground, title, coupon, couponId, code } = covers[year];
  // Built inside the component because it needs the current year and its setter. The tabs come
  // from the years list, whose names are counted from 24 by place: place 0 becomes 24考研 and place
  // 1 becomes 25考研. That list must therefore stay in rising order without gaps.
  const header = (
    <View style={styles.header}>
      <PictureButton
        source={globalImages.module_Project_202307_headerlogo}
        name="首页"
        style={styles.home}
        onPress={() => globalRouter.replace('home')}
      />
      <ExamYearTabs tabs={years} year={year} style={styles.years} tabStyle={styles.year} onChoose={chooseYear} />
    </View>
  );
  // The two covers differ in shape, hence the tests on the year. For 25 the coupon moves down by
  // 32 and the offers are pulled up by 175 instead of 100. For 24 the coupon's test yields false,
  // which React Native skips in a style list. The offers' tests treat whatever is not 24 like 25.
  // The help handler closes over the code and year of this render, so the popup matches the year
  // on view.
  return (
    <CampaignPage title="7月专题" color={color} header={header}>
      <CampaignPicture source={ground} style={styles.cover}>
        <CampaignPicture source={title} name={`七月专题，${year}考研`} />
        <CouponPicture
          id={couponId}
          source={coupon}
          name="领取优惠券"
          style={[styles.coupon, year === 25 && styles.lower]}
        />
      </CampaignPicture>
      <ExamYearOffers
        data={offers[year]}
        style={year === 24 ? styles.raised : styles.highRaised}
        barColor={year === 24 ? 'white' : '#27345F'}
        tab={tab}
        onChooseTab={chooseTab}
        onAskForHelp={() => clickGotoQCTip({ source: code, name: `${year}考研备考群` })}
      />
    </CampaignPage>
  );
}

/**
 * The negative margins draw the offers up over the foot of the cover, so they depend on the height
 * of the cover pictures. In the header the home picture and the year tabs are pushed to opposite
 * ends, 15 in from the edges.
 */
const styles = StyleSheet.create({
  header: {
    height: 45,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: 'white',
  },
  home: { width: 65 },
  years: { gap: 20 },
  year: { width: 66 },
  cover: { alignItems: 'center' },
  coupon: { width: 336 },
  lower: { marginTop: 32 },
  raised: { marginTop: -100 },
  highRaised: { marginTop: -175 },
});
