/*
 * Shows classes chosen in two steps, first the exam year and then a tab within it. Both choices
 * live in useExamYear, and this component only reads them and passes presses back. The year picks
 * a list of tabs, and the tab a place in that list.
 */
import type { Picture } from '@common/res/globalImages';
import { StyleSheet } from '@common/ui';
import { View } from 'react-native';
import { type ExamYear, useExamYear } from '../store/examYears';
import { CampaignPicture } from './CampaignPicture';
import { ClassPictures } from './ClassPictures';
import type { ClassTab } from './ClassTabs';
import { ExamYearTabs } from './ExamYearTabs';
import { type PictureTab, PictureTabs } from './PictureTabs';

interface ExamYearClassesProps {
  /** Stands before the tabs. */
  label: Picture;
  /** This year and the next. */
  years: PictureTab[];
  /**
   * For year 25 and tab 1 the classes come from tabs[25][1], so the tab must be a place that
   * exists in the list of the chosen year.
   */
  tabs: Record<ExamYear, ClassTab[]>;
}

/** Classes by the year of the exam, and within it by tabs. */
export function ExamYearClasses({ label, years, tabs }: ExamYearClassesProps) {
  const { year, chooseYear, tab, chooseTab } = useExamYear();
  return (
    <>
      <View style={styles.head}>
        <CampaignPicture source={label} name="推荐" style={styles.label} />
        <View>
          <ExamYearTabs tabs={years} year={year} tabStyle={styles.year} onChoose={chooseYear} />
          <PictureTabs tabs={tabs[year]} value={tab} style={styles.tabs} tabStyle={styles.tab} onChange={chooseTab} />
        </View>
      </View>
      <ClassPictures classes={tabs[year][tab].classes} style={styles.class} />
    </>
  );
}

/**
 * The label gives only a width, so its height follows from the picture.
 */
const styles = StyleSheet.create({
  head: { height: 95, flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { width: 28 },
  year: { width: 139 },
  tabs: { marginTop: 8, justifyContent: 'space-around' },
  tab: { width: 'auto', height: 36 },
  class: { width: 291, marginVertical: 8 },
});
