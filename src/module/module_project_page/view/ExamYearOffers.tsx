/*
 * Lays out one year's offers as three cards with pictures between and below them. All pictures and
 * classes come in through data, and the parent holds the chosen tab, so the same layout serves any
 * year. Presses on classes open their pages directly; those on tabs and on the plea for help go to
 * the parent.
 */
import type { Picture } from '@common/res/globalImages';
import { StyleSheet } from '@common/ui';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { CampaignPicture, PictureButton } from './CampaignPicture';
import { type Choice, ChoicePicture } from './ChoicePicture';
import { type ClassPicture, ClassPictures } from './ClassPictures';
import type { ClassTab } from './ClassTabs';
import { PictureTabs } from './PictureTabs';
import { TopicCard } from './TopicCard';

/** What a topic offers for one year's exam. */
export interface ExamYearOffersBean {
  /**
   * The first card takes this heading, the two choices, politics and help, in that order.
   */
  choicesHeading: Picture;
  english: Choice;
  maths: Choice;
  /**
   * A single class without kinds, so it is a plain button and no Choice. It is put into a list of
   * one to be drawn by ClassPictures.
   */
  politics: ClassPicture;
  help: Picture;
  /**
   * Lies behind the upper part of the second card, which holds heading and classes.
   */
  ground: Picture;
  heading: Picture;
  classes: ClassPicture[];
  /** Stands before the tabs. */
  label: Picture;
  subjects: ClassTab[];
  bottom: Picture;
}

interface ExamYearOffersProps {
  data: ExamYearOffersBean;
  /** Of the first card: how it lies on what is above it. */
  style: StyleProp<ViewStyle>;
  /** Behind the tabs. */
  barColor: string;
  /**
   * A place in data.subjects. It must exist there, also after data has changed to another year.
   */
  tab: number;
  onChooseTab(tab: number): void;
  onAskForHelp(): void;
}

/** Classes for one year's exam: some in several kinds, those for all subjects, and then every one by subject. */
export const ExamYearOffers = ({ data, style, barColor, tab, onChooseTab, onAskForHelp }: ExamYearOffersProps) => (
  <>
    <TopicCard heading={data.choicesHeading} name="领学班" style={style}>
      <ChoicePicture data={data.english} name="英语领学班" />
      <ChoicePicture data={data.maths} name="数学领学班" />
      <ClassPictures classes={[data.politics]} style={styles.offer} />
      <PictureButton source={data.help} name="不会选？添加老师帮你选" style={styles.offer} onPress={onAskForHelp} />
    </TopicCard>
    <CampaignPicture source={data.ground} style={styles.ground} />
    <TopicCard heading={data.heading} name="全程班" style={styles.onGround}>
      <ClassPictures classes={data.classes} style={styles.offer} />
    </TopicCard>
    <TopicCard style={styles.below}>
      <View style={[styles.bar, { backgroundColor: barColor }]}>
        <CampaignPicture source={data.label} name="推荐" style={styles.label} />
        <PictureTabs
          tabs={data.subjects}
          value={tab}
          style={styles.tabs}
          tabStyle={styles.tab}
          onChange={onChooseTab}
        />
      </View>
      <ClassPictures classes={data.subjects[tab].classes} style={styles.class} />
    </TopicCard>
    <CampaignPicture source={data.bottom} style={styles.below} />
  </>
);

/**
 * The ground is drawn before the second card, and the margin of -250 pulls that card up over it.
 * Another height of the ground picture shifts where the card begins on it, since the 250 count
 * from its foot.
 */
const styles = StyleSheet.create({
  offer: { width: 286, marginBottom: 12 },
  ground: { marginTop: 20 },
  onGround: { marginTop: -250 },
  below: { marginTop: 25 },
  bar: {
    width: 336,
    height: 48,
    marginBottom: 6,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { width: 28 },
  tabs: { marginLeft: 16, gap: 16 },
  tab: { width: 50 },
  class: { width: 291, marginVertical: 10 },
});
