/*
 * Lays out the 11 November campaign as one long page: presents behind three tabs, a planning
 * course to buy, and four sheets of classes. The only state is the index of the open present,
 * which decides what is drawn on the ground under the tabs. The sheets are written out in place
 * from rows of two class pictures with lines between them, and each picture is paired with the id
 * of its class. Two of the sheets end in a button that leads to the page of their own tier.
 */
import { StyleSheet, Touchable } from '@common/ui';
import { useState } from 'react';
import { View } from 'react-native';
import { CampaignPage } from '../view/CampaignPage';
import { CampaignPicture, PictureButton } from '../view/CampaignPicture';
import { type ClassPicture, ClassPictures } from '../view/ClassPictures';
import { CoursePicture } from '../view/CoursePicture';
import { PictureTabs } from '../view/PictureTabs';
import { TopicCard } from '../view/TopicCard';

/**
 * The order is tied to the screen, which tests the index for 0, 1 and 2 to pick the content.
 * Moving an entry here without changing those tests would put the wrong content under a tab, and a
 * fourth entry would open an empty ground.
 */
const presents = [
  {
    name: '免费领课',
    chosen: globalImages.module_Project_2023doubuleT_active1S1,
    other: globalImages.module_Project_2023doubuleT_active1nS1,
  },
  {
    name: '满减优惠',
    chosen: globalImages.module_Project_2023doubuleT_active1S2,
    other: globalImages.module_Project_2023doubuleT_active1nS2,
  },
  {
    name: '学习服务',
    chosen: globalImages.module_Project_2023doubuleT_active1S3,
    other: globalImages.module_Project_2023doubuleT_active1nS3,
  },
];

/**
 * The present and the column of courses need 108 + 4 + 198.5 = 310.5 points, which fits the
 * ground's 347.5. The column stretches to the height of the row, and space-between spreads the
 * three courses over it, so they line up with the picture beside them. The fragment lets the
 * ground centre the row and the hint one under the other.
 */
const FreeCourses = () => (
  <>
    <View style={styles.free}>
      <CampaignPicture source={globalImages.module_Project_2023doubuleT_active1PImg} style={styles.present} />
      <View style={styles.courses}>
        <CoursePicture id={1069} source={globalImages.module_Project_2023doubuleT_active1_1_Class1} name="英语好课" />
        <CoursePicture id={1070} source={globalImages.module_Project_2023doubuleT_active1_1_Class2} name="数学好课" />
        <CoursePicture id={1071} source={globalImages.module_Project_2023doubuleT_active1_1_Class3} name="政治好课" />
      </View>
    </View>
    <CampaignPicture
      source={globalImages.module_Project_2023doubuleT_active1_1_Tip}
      name="领取后在「学习」中查看"
      style={styles.hint}
    />
  </>
);

/**
 * The tuple type accepts exactly two classes, so a row with one or three fails to compile. Two
 * pictures of 163 take 326 points and space-around shares out what is left, whereas three would
 * need 489, far more than the 346 of the line between rows.
 */
const ClassPair = ({ classes }: { classes: [ClassPicture, ClassPicture] }) => (
  <View style={styles.pair}>
    <ClassPictures classes={classes} style={styles.class} />
  </View>
);

/**
 * It brings its own top margin of 20 and the next pair brings 15, so a line sits slightly closer
 * to the row below it. The sheets therefore need no gap.
 */
const Line = () => (
  <CampaignPicture source={globalImages.module_Project_2023doubuleT_active3_line} style={styles.line} />
);

/** 11 November: presents, and the classes of every tier. */
export function Project_pageScreenDoubleT2023Screen() {
  // Starts at 0, so the free courses are on show when the page opens. The index is not kept once
  // the screen unmounts.
  const [present, choose] = useState(0);
  // At most one of the three tests on present holds, and the others yield false, which React draws
  // as nothing. The planning course is a single Touchable: its title and buy button are plain
  // pictures without names, so the label sits on the Touchable, and a press anywhere on it opens
  // course 1072. The two buttons for more classes share a picture but go to different routes, so
  // their names are what tells them apart for a screen reader.
  return (
    <CampaignPage title="双11" color="#E8283C">
      <CampaignPicture source={globalImages.module_Project_2023doubuleT_header} name="双十一" />
      <View style={styles.presents}>
        <CampaignPicture
          source={globalImages.module_Project_2023doubuleT_active1Heder}
          name="三重好礼"
          style={styles.title}
        />
        <PictureTabs tabs={presents} value={present} style={styles.tabs} tabStyle={styles.tab} onChange={choose} />
        <CampaignPicture source={globalImages.module_Project_2023doubuleT_active1Bg1} style={styles.ground}>
          {present === 0 && <FreeCourses />}
          {present === 1 && (
            <CampaignPicture
              source={globalImages.module_Project_2023doubuleT_active1_2_Tip}
              name="满减优惠"
              style={styles.tip}
            />
          )}
          {present === 2 && (
            <CampaignPicture
              source={globalImages.module_Project_2023doubuleT_active1_3_Tip}
              name="学习服务"
              style={styles.tip}
            />
          )}
        </CampaignPicture>
      </View>
      <Touchable
        accessibilityLabel="考研规划课，立即抢购"
        activeOpacity={0.8}
        style={styles.course}
        onPress={() => routeTo('courseDetail', { id: 1072 })}
      >
        <CampaignPicture source={globalImages.module_Project_2023doubuleT_active2_bg} style={styles.courseGround}>
          <CampaignPicture source={globalImages.module_Project_2023doubuleT_active2_header} style={styles.title} />
          <CampaignPicture source={globalImages.module_Project_2023doubuleT_active2_btn} style={styles.buy} />
        </CampaignPicture>
      </Touchable>
      <TopicCard
        heading={globalImages.module_Project_2023doubuleT_active3_header}
        name="考前突破班"
        style={styles.sheet}
      >
        <ClassPair
          classes={[
            [globalImages.module_Project_2023doubuleT_active3_calss1, 377],
            [globalImages.module_Project_2023doubuleT_active3_calss2, 410],
          ]}
        />
        <Line />
        <ClassPair
          classes={[
            [globalImages.module_Project_2023doubuleT_active3_calss3, 412],
            [globalImages.module_Project_2023doubuleT_active3_calss4, 413],
          ]}
        />
      </TopicCard>
      <TopicCard heading={globalImages.module_Project_2023doubuleT_active4_header} name="全程班" style={styles.sheet}>
        <ClassPair
          classes={[
            [globalImages.module_Project_2023doubuleT_active4_calss1, 464],
            [globalImages.module_Project_2023doubuleT_active4_calss2, 465],
          ]}
        />
        <Line />
        <ClassPair
          classes={[
            [globalImages.module_Project_2023doubuleT_active4_calss3, 489],
            [globalImages.module_Project_2023doubuleT_active4_calss4, 490],
          ]}
        />
        <Line />
        <ClassPair
          classes={[
            [globalImages.module_Project_2023doubuleT_active4_calss5, 489],
            [globalImages.module_Project_2023doubuleT_active4_calss6, 490],
          ]}
        />
        <Line />
        <ClassPair
          classes={[
            [globalImages.module_Project_2023doubuleT_active4_calss7, 491],
            [globalImages.module_Project_2023doubuleT_active4_calss8, 297],
          ]}
        />
        <Line />
        <PictureButton
          source={globalImages.module_Project_2023doubuleT_active4_btn}
          name="查看全程班课程"
          style={styles.more}
          onPress={() => routeTo('Project_pageScreenDoubleTQc2023')}
        />
      </TopicCard>
      <TopicCard heading={globalImages.module_Project_2023doubuleT_active5_header} name="题名班" style={styles.sheet}>
        <ClassPair
          classes={[
            [globalImages.module_Project_2023doubuleT_active5_calss1, 466],
            [globalImages.module_Project_2023doubuleT_active5_calss2, 467],
          ]}
        />
        <Line />
        <ClassPair
          classes={[
            [globalImages.module_Project_2023doubuleT_active5_calss3, 331],
            [globalImages.module_Project_2023doubuleT_active5_calss4, 332],
          ]}
        />
        <Line />
        <ClassPair
          classes={[
            [globalImages.module_Project_2023doubuleT_active5_calss5, 333],
            [globalImages.module_Project_2023doubuleT_active5_calss6, 296],
          ]}
        />
        <Line />
        <PictureButton
          source={globalImages.module_Project_2023doubuleT_active4_btn}
          name="查看题名班课程"
          style={styles.more}
          onPress={() => routeTo('Project_pageScreenDoubleTTv2023')}
        />
      </TopicCard>
      <TopicCard heading={globalImages.module_Project_2023doubuleT_active6_header} name="专业课" style={styles.sheet}>
        <ClassPair
          classes={[
            [globalImages.module_Project_2023doubuleT_active6_calss1, 320],
            [globalImages.module_Project_2023doubuleT_active6_calss2, 378],
          ]}
        />
        <Line />
        <ClassPair
          classes={[
            [globalImages.module_Project_2023doubuleT_active6_calss3, 371],
            [globalImages.module_Project_2023doubuleT_active6_calss4, 372],
          ]}
        />
        <Line />
      </TopicCard>
      <CampaignPicture source={globalImages.module_Project_2023doubuleT_bottom} name="一战成硕" style={styles.bottom} />
    </CampaignPage>
  );
}

/**
 * The fixed height of 375 keeps the sections below from jumping when another present, with content
 * of another height, is chosen. A title rises 25 points above its container, and the matching top
 * margin of presents leaves room for it. Three tabs of 115 fill 345 of the 346 points, so the row
 * has no room for a fourth. The 181 above buy sets it at its place in the course picture and
 * depends on that artwork.
 */
const styles = StyleSheet.create({
  presents: {
    width: '100%',
    height: 375,
    marginTop: 25,
    alignItems: 'center',
    borderRadius: 25,
    backgroundColor: 'white',
  },
  title: { width: 311, marginTop: -25 },
  tabs: { width: 346, marginTop: 25, justifyContent: 'space-between' },
  tab: { width: 115 },
  ground: { width: 347.5, alignItems: 'center', justifyContent: 'center' },
  free: { flexDirection: 'row', gap: 4 },
  present: { width: 108 },
  courses: { width: 198.5, justifyContent: 'space-between' },
  hint: { width: 294.5, marginTop: 5 },
  tip: { width: 319 },
  // The title stands out of its ground, and is to be pressed as well.
  course: { width: '100%', marginTop: 12.5, paddingTop: 25 },
  courseGround: { alignItems: 'center' },
  buy: { width: 135, marginTop: 181 },
  sheet: { width: '100%', marginTop: 25, paddingBottom: 20, borderRadius: 25, backgroundColor: 'white' },
  pair: { width: '100%', marginTop: 15, flexDirection: 'row', justifyContent: 'space-around' },
  class: { width: 163 },
  line: { width: 346, marginTop: 20 },
  more: { width: 272.5, marginTop: 25 },
  bottom: { marginTop: 25 },
});
