/*
 * Draws the August campaign as one long column of pictures, from the coupons at the top to the
 * closing banner. Tables built once at module load pair pictures with numbers or sort them by exam
 * year, and the screen hands them to shared views that do the drawing and the pressing. The screen
 * keeps a single piece of state, the year chosen for the popular classes, and picks that panel's
 * content from it. The subject panel further down receives the tables of both years at once and is
 * not told of that choice.
 */
import type { Picture } from '@common/res/globalImages';
import { StyleSheet } from '@common/ui';
import { useState } from 'react';
import { View } from 'react-native';
import type { ExamYear } from '../store/examYears';
import { summerTabs } from '../store/summerClasses';
import { CampaignPage } from '../view/CampaignPage';
import { CampaignPicture } from '../view/CampaignPicture';
import { type Choice, ChoicePicture } from '../view/ChoicePicture';
import { type ClassPicture, ClassPictures } from '../view/ClassPictures';
import { CouponPicture } from '../view/CouponPicture';
import { ExamYearClasses } from '../view/ExamYearClasses';
import { ExamYearTabs } from '../view/ExamYearTabs';
import { TopicCard } from '../view/TopicCard';

/**
 * Content of the popular panel by exam year. English and maths each hold one main picture and a
 * list of pairs to choose from, while politics has no choice and is a single pair, so the screen
 * wraps it in a list before drawing it. The lists may differ in length: maths has two pairs under
 * 24 and three under 25. The Record type makes the compiler demand an entry for every ExamYear, so
 * the lookup by year cannot miss.
 */
const popular: Record<ExamYear, { english: Choice; maths: Choice; politics: ClassPicture }> = {
  24: {
    english: [
      globalImages.module_Project_20230802_active2__24_img1,
      [
        [globalImages.module_Project_20230802_24_active2RightYY1, 327],
        [globalImages.module_Project_20230802_24_active2RightYY2, 328],
      ],
    ],
    maths: [
      globalImages.module_Project_20230802_active2__24_img2,
      [
        [globalImages.module_Project_20230802_24_active2RightSX1, 321],
        [globalImages.module_Project_20230802_24_active2RightSX2, 322],
      ],
    ],
    politics: [globalImages.module_Project_20230802_active2__24_img3, 347],
  },
  25: {
    english: [
      globalImages.module_Project_20230802_active2__25_img1,
      [
        [globalImages.module_Project_20230802_24_active2RightYY1, 262],
        [globalImages.module_Project_20230802_24_active2RightYY2, 263],
      ],
    ],
    maths: [
      globalImages.module_Project_20230802_active2__25_img2,
      [
        [globalImages.module_Project_20230802_25_active2RightSX1, 301],
        [globalImages.module_Project_20230802_25_active2RightSX2, 302],
        [globalImages.module_Project_20230802_25_active2RightSX3, 303],
      ],
    ],
    politics: [globalImages.module_Project_20230802_active2__25_img3, 297],
  },
};

/**
 * Looks of the year switch in the popular panel, 24 before 25. An entry carries a name and two
 * pictures but no ExamYear value, so only its place and its name tie it to a year; keep the order
 * when editing.
 */
const popularYears = [
  {
    name: '24考研',
    chosen: globalImages.module_Project_20230802_active2_24Sel,
    other: globalImages.module_Project_20230802_active2_24noSel,
  },
  {
    name: '25考研',
    chosen: globalImages.module_Project_20230802_active2_25Sel,
    other: globalImages.module_Project_20230802_active2_25noSel,
  },
];
/**
 * The same shape as popularYears with other artwork, for the subject panel. The two sets are
 * separate because each panel has its own switch, and pressing one does not move the other.
 */
const years = [
  {
    name: '2024考研',
    chosen: globalImages.module_Project_20230802_active4_24Sel,
    other: globalImages.module_Project_20230802_active4_24noSel,
  },
  {
    name: '2025考研',
    chosen: globalImages.module_Project_20230802_active4_25Sel,
    other: globalImages.module_Project_20230802_active4_25noSel,
  },
];

/**
 * Two pictures for each subject tab, the plain title first and its "No" counterpart second. Both
 * have the type Picture, so the compiler will not notice a swapped pair. The 24 and the 25 tabs
 * share this list.
 */
const tabLooks: [Picture, Picture][] = [
  [globalImages.module_Project_20230802_active4_titleSX, globalImages.module_Project_20230802_active4_titleNoSX],
  [globalImages.module_Project_20230802_active4_titleYY, globalImages.module_Project_20230802_active4_titleNoYY],
  [globalImages.module_Project_20230802_active4_titleZZ, globalImages.module_Project_20230802_active4_titleNoZZ],
  [globalImages.module_Project_20230802_active4_titleZYK, globalImages.module_Project_20230802_active4_titleNoZYK],
];
/**
 * Each call passes four lists of pictures in the order of tabLooks: SX, YY, ZZ and last the single
 * tab ZYK. For 25 those lists hold 6, 4, 2 and 3 pictures. Unlike in popular, the pictures come
 * without numbers, so their position is all that tells them apart here. The order is deliberate
 * data and not that of the names, as SX6 stands before SX5 and YY4 before YY2; sorting them would
 * change what is passed on.
 */
const subjects = {
  24: summerTabs(24, tabLooks, [
    [
      globalImages.module_Project_20230802_24_classSX1,
      globalImages.module_Project_20230802_24_classSX2,
      globalImages.module_Project_20230802_24_classSX3,
      globalImages.module_Project_20230802_24_classSX4,
    ],
    [
      globalImages.module_Project_20230802_24_classYY1,
      globalImages.module_Project_20230802_24_classYY2,
      globalImages.module_Project_20230802_24_classYY3,
      globalImages.module_Project_20230802_24_classYY4,
    ],
    [globalImages.module_Project_20230802_24_classZZ1, globalImages.module_Project_20230802_24_classZZ2],
    [globalImages.module_Project_20230802_24_classJYK],
  ]),
  25: summerTabs(25, tabLooks, [
    [
      globalImages.module_Project_20230802_25_classSX1,
      globalImages.module_Project_20230802_25_classSX2,
      globalImages.module_Project_20230802_25_classSX3,
      globalImages.module_Project_20230802_25_classSX4,
      globalImages.module_Project_20230802_25_classSX6,
      globalImages.module_Project_20230802_25_classSX5,
    ],
    [
      globalImages.module_Project_20230802_25_classYY1,
      globalImages.module_Project_20230802_25_classYY4,
      globalImages.module_Project_20230802_25_classYY2,
      globalImages.module_Project_20230802_25_classYY3,
    ],
    [globalImages.module_Project_20230802_25_classZZ1, globalImages.module_Project_20230802_25_classZZ2],
    [
      globalImages.module_Project_20230802_25_classJYK1,
      globalImages.module_Project_20230802_25_classJYK2,
      globalImages.module_Project_20230802_25_classJYK3,
    ],
  ]),
};

/** August: coupons, camps, and classes for this year's exam and for the next. */
export function Project_pageScreen20230802Screen() {
  // The type argument is needed: from a bare 24 React's typings would infer number, which could
  // not index popular. The page opens on 24 each time it is mounted, as the choice is not stored
  // anywhere.
  const [year, chooseYear] = useState<ExamYear>(24);
  // All three parts come from one lookup, so a change of year swaps English, maths and politics in
  // the same render and the panel never mixes two years.
  const { english, maths, politics } = popular[year];
  return (
    <CampaignPage title="8月活动" color="#12A36B">
      <CampaignPicture source={globalImages.module_Project_20230802_activeBG1} style={styles.cover}>
        <CampaignPicture source={globalImages.module_Project_20230802_activeH1} name="八月活动" />
        <CouponPicture
          id={1527}
          source={globalImages.module_Project_20230802_active1Img1}
          name="领取 200 元优惠券"
          style={styles.coupon}
        />
        <CouponPicture
          id={1528}
          source={globalImages.module_Project_20230802_active1Img2}
          name="领取 400 元优惠券"
          style={styles.coupon}
        />
      </CampaignPicture>
      <View style={styles.camps}>
        <CampaignPicture
          source={globalImages.module_Project_20230802_activeNHeader}
          name="暑期突破班"
          style={styles.campsHeading}
        />
        <ClassPictures
          style={styles.class}
          classes={[
            [globalImages.module_Project_20230802_activeNimg, 410],
            [globalImages.module_Project_20230802_activeNimg2, 412],
            [globalImages.module_Project_20230802_activeNimg3, 413],
          ]}
        />
      </View>
      <CampaignPicture source={globalImages.module_Project_20230802_24_active3BG} name="考研必备班级" />
      <TopicCard style={styles.popular}>
        <View style={globalStyles.rowItemCenter}>
          <CampaignPicture
            source={globalImages.module_Project_20230802_active2H1}
            name="热门班级"
            style={styles.heading}
          />
          <ExamYearTabs
            tabs={popularYears}
            year={year}
            style={styles.years}
            tabStyle={styles.year}
            onChoose={chooseYear}
          />
        </View>
        <ChoicePicture data={english} name="英语领学班" />
        <ChoicePicture data={maths} name="数学领学班" />
        <ClassPictures classes={[politics]} style={styles.class} />
      </TopicCard>
      <TopicCard style={styles.subjects}>
        <ExamYearClasses label={globalImages.module_Project_20230802_tuijian} years={years} tabs={subjects} />
      </TopicCard>
      <CampaignPicture source={globalImages.module_Project_20230802_bottom} name="一战成硕" style={styles.bottom} />
    </CampaignPage>
  );
}

/**
 * The negative margins lay one block over another. The camps panel keeps 38 free above itself and
 * its heading moves up by the same 38, so the heading starts where that margin begins and
 * overhangs the panel; change both numbers together. The popular card moves up by 250 to lie on
 * the picture drawn just before it, so a new height for that picture calls for a new margin here.
 */
const styles = StyleSheet.create({
  cover: { alignItems: 'center', overflow: 'hidden' },
  coupon: { width: 336, marginBottom: 12 },
  camps: {
    width: 336,
    marginVertical: 38,
    paddingBottom: 10,
    alignItems: 'center',
    borderRadius: 12,
    backgroundColor: '#FFFFFFD9',
  },
  campsHeading: { width: 318, marginTop: -38 },
  class: { width: 286, marginBottom: 12 },
  popular: { marginTop: -250 },
  heading: { width: 228 },
  years: { flexDirection: 'column', gap: 8 },
  year: { width: 64 },
  subjects: { marginTop: 38 },
  bottom: { marginTop: 25 },
});
