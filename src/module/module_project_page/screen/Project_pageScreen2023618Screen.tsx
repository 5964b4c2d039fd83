/*
 * Builds the 618 campaign as one screen with two faces, for the 24 and the 25 exam. useExamYear
 * supplies the current year and the open subject tab. The year selects the entries in benefits and
 * offers, the page colour and one of two cover layouts, so choosing a year on the cover changes
 * the page from top to bottom. Pressing a benefit of the group card or asking for help in the
 * offers leads to the same popup, opened by joinGroup with the picture of the year on show.
 */
import type { Picture } from '@common/res/globalImages';
import { StyleSheet } from '@common/ui';
import { Fragment } from 'react';
import { View } from 'react-native';
import { type ExamYear, useExamYear } from '../store/examYears';
import { summerTabs } from '../store/summerClasses';
import { CampaignPage } from '../view/CampaignPage';
import { CampaignPicture, PictureButton } from '../view/CampaignPicture';
import { clickGotoQCTip } from '../view/CampaignQrPopup';
import { CouponPicture } from '../view/CouponPicture';
import { ExamYearOffers, type ExamYearOffersBean } from '../view/ExamYearOffers';
import { ExamYearSelect } from '../view/ExamYearSelect';
import { TopicCard } from '../view/TopicCard';

/**
 * Record makes the compiler demand a complete entry for each year. The choices and classes carry
 * their ids beside the pictures, but the class pictures given to summerTabs come without ids, only
 * with the year and their place, so keep their order: for 25 it is deliberately not that of the
 * names, with SX6 before SX5 and YY4 second. The two lists run in parallel, four subjects each, so
 * the first pair of tab pictures goes with the first group of classes. Year 25 reuses the tab
 * pictures of 24 with each pair in the opposite order.
 */
const offers: Record<ExamYear, ExamYearOffersBean> = {
  24: {
    choicesHeading: globalImages.module_Project_2023618_24_active3Header,
    english: [
      globalImages.module_Project_2023618_24_active3Item1,
      [
        [globalImages.module_Project_2023618_24_active3RightYY1, 327],
        [globalImages.module_Project_2023618_24_active3RightYY2, 328],
      ],
    ],
    maths: [
      globalImages.module_Project_2023618_24_active3Item2,
      [
        [globalImages.module_Project_2023618_24_active3RightSY1, 321],
        [globalImages.module_Project_2023618_24_active3RightSY2, 322],
      ],
    ],
    politics: [globalImages.module_Project_2023618_24_active3Item3, 347],
    help: globalImages.module_Project_2023618_24_active3Btn,
    ground: globalImages.module_Project_2023618_24_active4BG,
    heading: globalImages.module_Project_2023618_24_active4Header,
    classes: [
      [globalImages.module_Project_2023618_24_active4item1, 334],
      [globalImages.module_Project_2023618_24_active4item2, 335],
      [globalImages.module_Project_2023618_24_active4item3, 336],
      [globalImages.module_Project_2023618_24_active4item4, 338],
      [globalImages.module_Project_2023618_24_active4item5, 339],
      [globalImages.module_Project_2023618_24_active4item6, 340],
    ],
    label: globalImages.module_Project_2023618_24_active5titleTJSel,
    subjects: summerTabs(
      24,
      [
        [
          globalImages.module_Project_2023618_24_active5titleSXSel,
          globalImages.module_Project_2023618_24_active5titleSXNoS,
        ],
        [
          globalImages.module_Project_2023618_24_active5titleYYSel,
          globalImages.module_Project_2023618_24_active5titleYYNoS,
        ],
        [
          globalImages.module_Project_2023618_24_active5titleZZSel,
          globalImages.module_Project_2023618_24_active5titleZZNoS,
        ],
        [
          globalImages.module_Project_2023618_24_active5titleJYKSel,
          globalImages.module_Project_2023618_24_active5titleJYKNoS,
        ],
      ],
      [
        [
          globalImages.module_Project_2023618_24_classSX1,
          globalImages.module_Project_2023618_24_classSX2,
          globalImages.module_Project_2023618_24_classSX3,
          globalImages.module_Project_2023618_24_classSX4,
        ],
        [
          globalImages.module_Project_2023618_24_classYY1,
          globalImages.module_Project_2023618_24_classYY2,
          globalImages.module_Project_2023618_24_classYY3,
          globalImages.module_Project_2023618_24_classYY4,
        ],
        [globalImages.module_Project_2023618_24_classZZ1, globalImages.module_Project_2023618_24_classZZ2],
        [globalImages.module_Project_2023618_24_classJYK],
      ],
    ),
    bottom: globalImages.module_Project_2023618_24_BottomBG,
  },
  25: {
    choicesHeading: globalImages.module_Project_2023618_25_active3Header,
    english: [
      globalImages.module_Project_2023618_25_active3Item1,
      [
        [globalImages.module_Project_2023618_25_active3RightYY1, 262],
        [globalImages.module_Project_2023618_25_active3RightYY2, 263],
      ],
    ],
    maths: [
      globalImages.module_Project_2023618_25_active3Item2,
      [
        [globalImages.module_Project_2023618_25_active3RightSY1, 301],
        [globalImages.module_Project_2023618_25_active3RightSY2, 302],
        [globalImages.module_Project_2023618_25_active3RightSY3, 303],
      ],
    ],
    politics: [globalImages.module_Project_2023618_25_active3Item3, 297],
    help: globalImages.module_Project_2023618_25_active3Btn,
    ground: globalImages.module_Project_2023618_25_active4BG,
    heading: globalImages.module_Project_2023618_25_active5_header,
    classes: [
      [globalImages.module_Project_2023618_25_active4item1, 341],
      [globalImages.module_Project_2023618_25_active4item2, 342],
      [globalImages.module_Project_2023618_25_active4item3, 343],
    ],
    label: globalImages.module_Project_2023618_24_active5titleTJNoS,
    subjects: summerTabs(
      25,
      [
        [
          globalImages.module_Project_2023618_24_active5titleSXNoS,
          globalImages.module_Project_2023618_24_active5titleSXSel,
        ],
        [
          globalImages.module_Project_2023618_24_active5titleYYNoS,
          globalImages.module_Project_2023618_24_active5titleYYSel,
        ],
        [
          globalImages.module_Project_2023618_24_active5titleZZNoS,
          globalImages.module_Project_2023618_24_active5titleZZSel,
        ],
        [
          globalImages.module_Project_2023618_24_active5titleJYKNoS,
          globalImages.module_Project_2023618_24_active5titleJYKSel,
        ],
      ],
      [
        [
          globalImages.module_Project_2023618_25_classSX1,
          globalImages.module_Project_2023618_25_classSX2,
          globalImages.module_Project_2023618_25_classSX3,
          globalImages.module_Project_2023618_25_classSX4,
          globalImages.module_Project_2023618_25_classSX6,
          globalImages.module_Project_2023618_25_classSX5,
        ],
        [
          globalImages.module_Project_2023618_25_classYY1,
          globalImages.module_Project_2023618_25_classYY4,
          globalImages.module_Project_2023618_25_classYY2,
          globalImages.module_Project_2023618_25_classYY3,
        ],
        [globalImages.module_Project_2023618_25_classZZ1, globalImages.module_Project_2023618_25_classZZ2],
        [
          globalImages.module_Project_2023618_25_classJYK1,
          globalImages.module_Project_2023618_25_classJYK2,
          globalImages.module_Project_2023618_25_classJYK3,
        ],
      ],
    ),
    bottom: globalImages.module_Project_2023618_25_BottomBG,
  },
};

/** What the group's members get. */
const benefits: Record<ExamYear, { heading: Picture; items: [source: Picture, name: string][] }> = {
  24: {
    heading: globalImages.module_Project_2023618_24_active2Header,
    items: [
      [globalImages.module_Project_2023618_24_active2Item1, '进群领取真题大礼包'],
      [globalImages.module_Project_2023618_24_active2Item2, '预约择校规划课'],
      [globalImages.module_Project_2023618_24_active2Item3, '进群抽免单'],
    ],
  },
  25: {
    heading: globalImages.module_Project_2023618_25_active2Header,
    items: [
      [globalImages.module_Project_2023618_25_active2Item1, '进群领取真题大礼包'],
      [globalImages.module_Project_2023618_25_active2Item2, '预约择校规划课'],
      [globalImages.module_Project_2023618_25_active2Item3, '进群抽免单'],
    ],
  },
};

/**
 * Opens the popup straight away, so callers wrap it in an arrow function to delay it until the
 * press. For 24 the name becomes 24考研福利群. The choice of picture is a plain test for 24, so a
 * further year would quietly get the picture of 25 here, whereas the Record tables above would
 * fail to compile until they had an entry for it.
 */
const joinGroup = (year: ExamYear) =>
  clickGotoQCTip({
    source: year === 24 ? globalImages.module_Project_2023618_24_QC : globalImages.module_Project_2023618_25_QC,
    name: `${year}考研福利群`,
  });

/** The 18th of June: a group to join, and classes for this year's exam and for the next. */
export function Project_pageScreen2023618Screen() {
  // The tab is held by the hook next to the year, not inside ExamYearOffers. The screen hands it
  // down as a prop and gets changes back through chooseTab, so the offers show whichever tab the
  // hook reports.
  const { year, chooseYear, tab, chooseTab } = useExamYear();
  // Looked up afresh on each render, so the heading and items follow the year at once, and the
  // press handlers built below close over that same year. The item names serve as React keys and
  // must be unique within a year. They are the same in both years, so a switch can keep the rows
  // and change just their pictures.
  const { heading, items } = benefits[year];
  // The covers are separate branches because they differ in structure: 24 is one picture holding
  // the title, coupon 898 and the year switch, while 25 uses coupon 899 and adds a third picture
  // beneath. Each branch passes its own year to ExamYearSelect as a constant, which matches the
  // state because of the test around it. The group card follows the cover so that it is drawn on
  // top where the two overlap. Lines go in front of each item but the first, so three benefits get
  // two lines and none at the edges.
  return (
    <CampaignPage title="618专题" color={year === 24 ? '#1960FA' : '#FA6619'}>
      {year === 24 ? (
        <CampaignPicture source={globalImages.module_Project_2023618_24_bg1} style={styles.cover}>
          <CampaignPicture source={globalImages.module_Project_2023618_24_bg2} name="618 狂欢，24考研" />
          <CouponPicture
            id={898}
            source={globalImages.module_Project_2023618_24_bg1Item}
            name="领取优惠券"
            style={styles.coupon}
          />
          <ExamYearSelect year={24} style={styles.select24} onChoose={chooseYear} />
        </CampaignPicture>
      ) : (
        <>
          <CampaignPicture source={globalImages.module_Project_2023618_25_bg1} style={styles.cover}>
            <CampaignPicture
              source={globalImages.module_Project_2023618_25_bg2}
              name="618 狂欢，25考研"
              style={styles.title25}
            />
            <CouponPicture
              id={899}
              source={globalImages.module_Project_2023618_25_bg1Item}
              name="领取优惠券"
              style={[styles.coupon, styles.lower]}
            />
            <ExamYearSelect year={25} style={styles.select25} onChoose={chooseYear} />
          </CampaignPicture>
          <CampaignPicture
            source={globalImages.module_Project_2023618_25_bg3}
            name="早鸟专享，现在报名，多学半年"
            style={styles.early}
          />
        </>
      )}
      <TopicCard heading={heading} name="618 福利群" style={[styles.group, year === 24 ? styles.raised : styles.below]}>
        {items.map(([source, name], index) => (
          <Fragment key={name}>
            {index > 0 && <View style={styles.line} />}
            <PictureButton source={source} name={name} style={styles.benefit} onPress={() => joinGroup(year)} />
          </Fragment>
        ))}
      </TopicCard>
      <ExamYearOffers
        data={offers[year]}
        style={styles.offers}
        barColor={year === 24 ? 'white' : '#27345F'}
        tab={tab}
        onChooseTab={chooseTab}
        onAskForHelp={() => joinGroup(year)}
      />
    </CampaignPage>
  );
}

/**
 * Negative margins make the overlaps: early is pulled 150 points up over the cover of 25, and
 * raised lifts the group card 100 points over the cover of 24. They depend on the heights of those
 * pictures. In the style array lower comes after coupon and adds just a margin, so the width of
 * 336 stays. A line with its margins takes 27 + 1 + 27 = 55 points between two benefits, and its
 * colour is black at about a tenth of full opacity (1A is 26 of 255).
 */
const styles = StyleSheet.create({
  cover: { alignItems: 'center' },
  title25: { width: 335, marginTop: 25 },
  coupon: { width: 336 },
  lower: { marginTop: 32 },
  select24: { top: 25, left: 270 },
  select25: { top: 20, left: 275 },
  early: { width: 336, marginTop: -150 },
  group: { paddingBottom: 22 },
  raised: { marginTop: -100 },
  below: { marginTop: 25 },
  line: { width: 304, height: 1, marginVertical: 27, backgroundColor: '#0000001A' },
  benefit: { width: 286 },
  offers: { marginTop: 50 },
});
