/*
 * Shows pictures of classes below one or two rows of tabs. The tabs and their classes are fixed
 * tables built when the module loads, so globalImages must be there before that. Two numbers in
 * state, the places of the chosen exam and subject, pick one list from these tables, and
 * ClassPictures draws it. The row of subjects appears for the first exam alone.
 */
import { StyleSheet } from '@common/ui';
import { useState } from 'react';
import { View } from 'react-native';
import { CampaignPicture } from './CampaignPicture';
import { ClassPictures } from './ClassPictures';
import { classTab } from './ClassTabs';
import { PictureTabs } from './PictureTabs';

/**
 * Each class is a picture with its number. The order here is the order of the tabs, and the place
 * in it is what the subject state holds.
 */
const subjects = [
  classTab(
    '英语',
    globalImages.module_Project_StudyBegin2023_selectItemYY_select,
    globalImages.module_Project_StudyBegin2023_selectItemYY,
    [
      [globalImages.module_Project_StudyBegin2023_24ky_lx_yy1, 223],
      [globalImages.module_Project_StudyBegin2023_24ky_lx_yy2, 224],
      [globalImages.module_Project_StudyBegin2023_24ky_tm_yy1, 227],
      [globalImages.module_Project_StudyBegin2023_24ky_tm_yy2, 228],
    ],
  ),
  classTab(
    '数学',
    globalImages.module_Project_StudyBegin2023_selectItemSS_select,
    globalImages.module_Project_StudyBegin2023_selectItemSS,
    [
      [globalImages.module_Project_StudyBegin2023_24ky_lx_sx1_3, 156],
      [globalImages.module_Project_StudyBegin2023_24ky_lx_sx2, 157],
      [globalImages.module_Project_StudyBegin2023_24ky_qc_sx1_3, 158],
      [globalImages.module_Project_StudyBegin2023_24ky_qc_sx2, 159],
      [globalImages.module_Project_StudyBegin2023_24ky_tm_sx1_3, 231],
      [globalImages.module_Project_StudyBegin2023_24ky_tm_sx2, 232],
    ],
  ),
  classTab(
    '政治',
    globalImages.module_Project_StudyBegin2023_selectItemZZ_select,
    globalImages.module_Project_StudyBegin2023_selectItemZZ,
    [[globalImages.module_Project_StudyBegin2023_24ky_zz, 184]],
  ),
  classTab(
    '全科',
    globalImages.module_Project_StudyBegin2023_selectItemJYK_select,
    globalImages.module_Project_StudyBegin2023_selectItemJYK,
    [[globalImages.module_Project_StudyBegin2023_24ky_zyk, 222]],
  ),
];

/**
 * Must follow the subjects, as the first exam joins their lists in order: 4, 6, 1 and 1 classes
 * make 12. A class added to a subject thus shows up there by itself. That exam must stay first,
 * because the component ties the subjects to place 0.
 */
const exams = [
  classTab(
    '24考研',
    globalImages.module_Project_StudyBegin2023_selectItem24KY_select,
    globalImages.module_Project_StudyBegin2023_selectItem24KY,
    subjects.flatMap(({ classes }) => classes),
  ),
  classTab(
    '23复试',
    globalImages.module_Project_StudyBegin2023_selectItem23KY_select,
    globalImages.module_Project_StudyBegin2023_selectItem23KY,
    [
      [globalImages.module_Project_StudyBegin2023_23ky_bzb, 206],
      [globalImages.module_Project_StudyBegin2023_23ky_tmb, 209],
      [globalImages.module_Project_StudyBegin2023_23ky_msb_3v1, 208],
      [globalImages.module_Project_StudyBegin2023_23ky_zyk_1v1, 207],
    ],
  ),
  classTab(
    '四六级',
    globalImages.module_Project_StudyBegin2023_selectItemSLJ_select,
    globalImages.module_Project_StudyBegin2023_selectItemSLJ,
    [
      [globalImages.module_Project_StudyBegin2023_yy_4ji, 200],
      [globalImages.module_Project_StudyBegin2023_yy_6ji, 201],
    ],
  ),
];

/**
 * A place that no tab has, so no subject is marked and the lookup in subjects yields undefined.
 */
const NONE = -1;

/** Classes by exam. Those of the first exam can be narrowed to a subject, until it is pressed again. */
export function StudyBeginClasses() {
  const [exam, chooseExam] = useState(0);
  // Kept while another exam is shown: whoever picked 数学, looks at 四六级 and comes back, finds 数学
  // still chosen.
  const [subject, chooseSubject] = useState(NONE);
  const hasSubjects = exam === 0;
  // A chosen subject wins, otherwise the list of the exam is taken. Exam 0 with subject 1 gives
  // the 6 classes of 数学; exam 0 with NONE finds no subject and gives all 12; exam 2 skips the
  // subjects, whatever is chosen there, and gives its own 2.
  const { classes } = (hasSubjects && subjects[subject]) || exams[exam];
  return (
    <>
      <View style={styles.head}>
        <CampaignPicture
          source={globalImages.module_Project_StudyBegin2023_advSelectHeaderTip}
          name="选一门好课"
          style={styles.heading}
        />
        <PictureTabs tabs={exams} value={exam} style={styles.exams} tabStyle={styles.exam} onChange={chooseExam} />
      </View>
      {hasSubjects && (
        <PictureTabs
          tabs={subjects}
          value={subject}
          style={styles.subjects}
          tabStyle={styles.subject}
          onChange={(place) => chooseSubject(place === subject ? NONE : place)}
        />
      )}
      <ClassPictures classes={classes} style={styles.class} />
    </>
  );
}

/**
 * The head has little room to spare: the heading of 170 and three tabs of 50 with two gaps of 6
 * take 332 of 347, so a fourth exam would not fit.
 */
const styles = StyleSheet.create({
  head: { width: 347, height: 42, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  heading: { width: 170 },
  exams: { gap: 6 },
  exam: { width: 50 },
  subjects: { height: 26, gap: 24 },
  subject: { width: 46 },
  class: { width: 362, marginVertical: 5 },
});
