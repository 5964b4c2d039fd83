/*
 * Puts together the New Year campaign: classes for the second exam round, two language courses, a
 * form for planning advice, and two carousels with classes and teachers. The tabs above a carousel
 * hold no state; they turn its pages through a ref, by numbers that must match the order of the
 * lists at the top. The form works on a LeadStore that the page provides, and once it is sent the
 * same QR popup opens as from the planner button. All other content is fixed in the code.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import type { Picture } from '@common/res/globalImages';
import { type BannerRef, StyleSheet } from '@common/ui';
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { classCard, type DoubleTClassBean, type DoubleTImageBean, teacherCard } from '../bean/cards';
import { LeadStore } from '../store/LeadStore';
import { clickAudition } from '../view/AuditionVideoModal';
import { CampaignPage } from '../view/CampaignPage';
import { CampaignPicture, PictureButton } from '../view/CampaignPicture';
import { clickGotoQCTip } from '../view/CampaignQrPopup';
import { LeadForm } from '../view/LeadForm';
import { WebCarousel } from '../view/WebCarousel';

/**
 * Drawn by Classes with the ids as React keys, so an id may appear only once in the list.
 */
const reexamination = [
  classCard(globalImages.module_Project_NewYear_Adv1ClassBG, '复试标准班', 206),
  classCard(globalImages.module_Project_NewYear_Adv1Class2BG, '复试专业课', 207),
  classCard(globalImages.module_Project_NewYear_Adv1Class3BG, '复试题名班', 209),
  classCard(globalImages.module_Project_NewYear_Adv1Class4BG, '模拟面试班', 208),
];

/**
 * Each inner list is one page of the class carousel. The first belongs to the tab 全程班, which goes
 * to page 0, and the second to 题名班, which goes to page 1; swapping the lists would make the tabs
 * lead to the wrong classes.
 */
const classes = [
  [
    classCard(globalImages.module_Project_NewYear_Class_LX_QCB, '2024考研政治全程班', 187),
    classCard(globalImages.module_Project_NewYear_Class_LX_YY2, '2024考研全程领学班英语二', 186),
    classCard(globalImages.module_Project_NewYear_Class_LX_YY1, '2024考研全程领学班英语一', 185),
    classCard(globalImages.module_Project_NewYear_Class_LX_SX2, '24考研数学领学班【数学二】', 157),
    classCard(globalImages.module_Project_NewYear_Class_LX_SX1_3, '24考研数学领学班【数一三】', 156),
  ],
  [
    classCard(globalImages.module_Project_NewYear_Class_TM_ZZ, '2024考研政治Tolvery题名班', 184),
    classCard(globalImages.module_Project_NewYear_Class_TM_YY2, '24考研英语（二）Tolvery题名班', 169),
    classCard(globalImages.module_Project_NewYear_Class_TM_YY1, '24考研英语（一）Tolvery题名班', 168),
    classCard(globalImages.module_Project_NewYear_Class_TM_SX2, '24考研数学Tolvery题名班【数学二】', 166),
    classCard(globalImages.module_Project_NewYear_Class_TM_SX1_3, '24考研数学Tolvery题名班【数一三】', 165),
  ],
];

/** Maths, English and politics. */
const teachers = [
  [
    teacherCard(globalImages.module_Project_NewYear_Teacher_SX_LYL, '刘老师', 179263530),
    teacherCard(globalImages.module_Project_NewYear_Teacher_SX_WSA, '王老师', 179263528),
    teacherCard(globalImages.module_Project_NewYear_Teacher_SX_LXB, '李老师', 179263527),
    teacherCard(globalImages.module_Project_NewYear_Teacher_SX_SYN, '孙老师', 179263531),
    teacherCard(globalImages.module_Project_NewYear_Teacher_SX_ZJM, '张老师', 179263529),
    teacherCard(globalImages.module_Project_NewYear_Teacher_SX_WZY, '魏老师'),
  ],
  [
    teacherCard(globalImages.module_Project_NewYear_Teacher_YY_LXY, '林老师', 179254890),
    teacherCard(globalImages.module_Project_NewYear_Teacher_YY_YT, '杨老师'),
    teacherCard(globalImages.module_Project_NewYear_Teacher_YY_ML, '马老师', 179254855),
    teacherCard(globalImages.module_Project_NewYear_Teacher_YY_HRH, '韩老师'),
    teacherCard(globalImages.module_Project_NewYear_Teacher_YY_ZZ, '郑老师'),
    teacherCard(globalImages.module_Project_NewYear_Teacher_YY_GL, '高老师'),
  ],
  [
    teacherCard(globalImages.module_Project_NewYear_Teacher_ZZ_HGG, '何老师'),
    teacherCard(globalImages.module_Project_NewYear_Teacher_ZZ_LB, '罗老师'),
    teacherCard(globalImages.module_Project_NewYear_Teacher_ZZ_MP, '孟老师', 178875767),
  ],
];

/**
 * Gives back a handler, so it can be called both at module level, as for askPlanner, and while
 * rendering. That works because `styles.code` is read only on the press, when the constant further
 * down has its value. Unlike the other campaign pages it passes no closedBy and leaves that choice
 * to the popup.
 */
const ask = (source: Picture, name: string) => () => clickGotoQCTip({ source, name, style: styles.code });
/**
 * Shared by the form's `onSent` and the button 咨询规划老师, so both lead to the same code.
 */
const askPlanner = ask(globalImages.module_Project_NewYear_qc3BG, '添加规划老师');

/**
 * Returns the buttons as a bare list without a box around them. They thus become direct children
 * of whatever holds them and take part in its layout: wrapping in the grid of the second exam
 * round, one column in the carousel. The keys are the class ids, so this suits only lists in which
 * no id repeats.
 */
const Classes = ({ cards, style }: { cards: DoubleTClassBean[]; style: object }) =>
  cards.map(({ img, classTitle, classid }) => (
    <PictureButton
      key={classid}
      source={img}
      name={classTitle}
      style={style}
      onPress={() => routeTo('classesDetail', { id: classid })}
    />
  ));

/**
 * Only a teacher with a `vid` can be pressed. 刘老师 has 179263530 and becomes the button 试听刘老师,
 * which plays that lesson, whereas 魏老师 has none and stays a plain picture. The test is for
 * undefined and not for falsy values, so an id of 0 would still count as a video.
 */
const Teacher = ({ img, name, vid }: DoubleTImageBean) =>
  vid === undefined ? (
    <CampaignPicture source={img} name={name} style={styles.teacher} />
  ) : (
    <PictureButton source={img} name={`试听${name}`} style={styles.teacher} onPress={() => clickAudition(vid)} />
  );

/**
 * Purely decorative pictures without names. Their places serve as React keys, which is enough as
 * long as the list is constant.
 */
const signs = [
  globalImages.module_Project_NewYear_Adv3KYSJ,
  globalImages.module_Project_NewYear_Adv3JCXX,
  globalImages.module_Project_NewYear_Adv3ZXZJ,
  globalImages.module_Project_NewYear_Adv3BKGH,
  globalImages.module_Project_NewYear_Adv3KYZL,
  globalImages.module_Project_NewYear_Adv3JYFX,
];

/** The new year: classes, advice for the next exam, and the teachers. */
export function NewYearAdvScreen() {
  const lead = usePageStore(() => new LeadStore());
  // Null until the carousel has mounted, hence the optional calls in the tabs. Swiping needs no
  // counterpart here, as the tabs don't mark the current page.
  const classPages = useRef<BannerRef>(null);
  // The pages follow the order of `teachers`, which isn't that of the tabs: 英语 comes first in the
  // row but goes to page 1, 政治 goes to 2 and 数学 to 0. 专业课 and 规划 have no page, so they're plain
  // pictures beside the tabs.
  const teacherPages = useRef<BannerRef>(null);
  // A plain function called with arguments, not a component. As a component declared in here it
  // would be a new type at each render, and React would mount its buttons anew every time.
  const tab = (source: Picture, name: string, onPress: () => void) => (
    <PictureButton source={source} name={name} style={styles.tab} onPress={onPress} />
  );
  // The lists inside the carousels scroll on their own. `nestedScrollEnabled` is what lets Android
  // scroll them when a view around them scrolls in the same direction. Teachers are keyed by name,
  // so two teachers of the same name can't share a page.
  return (
    <CampaignPage title="新年活动" color="#C8161D">
      <CampaignPicture source={globalImages.module_Project_NewYear_Header} name="新年开学礼" />
      <CampaignPicture source={globalImages.module_Project_NewYear_Adv1BG} name="复试上岸计划" style={styles.sheet}>
        <View style={styles.grid}>
          <Classes cards={reexamination} style={styles.small} />
        </View>
      </CampaignPicture>
      <PictureButton
        source={globalImages.module_Project_NewYear_Server}
        name="咨询复试老师"
        style={styles.wideButton}
        onPress={ask(globalImages.module_Project_NewYear_qcBG, '咨询复试老师')}
      />
      <CampaignPicture source={globalImages.module_Project_NewYear_Adv2BG} name="四六级抢先学" style={styles.courses}>
        <PictureButton
          source={globalImages.module_Project_NewYear_Adv2Class2BG}
          name="英语四级全程班"
          style={styles.course}
          onPress={() => routeTo('courseDetail', { id: 614 })}
        />
        <PictureButton
          source={globalImages.module_Project_NewYear_Adv2Class3BG}
          name="英语六级全程班"
          style={styles.course}
          onPress={() => routeTo('courseDetail', { id: 615 })}
        />
      </CampaignPicture>
      <CampaignPicture source={globalImages.module_Project_NewYear_Adv3BG} name="一对一备考规划" style={styles.advice}>
        <LeadForm store={lead} onSent={askPlanner} />
        <View style={styles.signs}>
          {signs.map((sign, index) => (
            <CampaignPicture key={index} source={sign} style={styles.sign} />
          ))}
        </View>
        <PictureButton
          source={globalImages.module_Project_NewYear_ServerTeacher}
          name="咨询规划老师"
          style={styles.planner}
          onPress={askPlanner}
        />
      </CampaignPicture>
      <CampaignPicture
        source={globalImages.module_Project_NewYear_Adv4HeaderBG}
        name="初试全程班"
        style={styles.part}
      />
      <View style={styles.tabs}>
        {tab(globalImages.module_Project_NewYear_Adv4TipBG, '全程班', () => classPages.current?.goTo(0))}
        {tab(globalImages.module_Project_NewYear_Adv4Tip2BG, '题名班', () => classPages.current?.goTo(1))}
        {tab(
          globalImages.module_Project_NewYear_Adv4Tip3BG,
          '更多',
          ask(globalImages.module_Project_NewYear_qc2BG, '查看更多班级'),
        )}
      </View>
      <WebCarousel ref={classPages} style={styles.classPages}>
        {classes.map((cards, index) => (
          <ScrollView key={index} nestedScrollEnabled style={styles.classPage} contentContainerStyle={styles.page}>
            <Classes cards={cards} style={styles.class} />
          </ScrollView>
        ))}
      </WebCarousel>
      <CampaignPicture source={globalImages.module_Project_NewYear_Adv6HeaderBG} name="名师阵容" style={styles.part} />
      <View style={styles.tabs}>
        {tab(globalImages.module_Project_NewYear_Adv6TipBG, '英语', () => teacherPages.current?.goTo(1))}
        {tab(globalImages.module_Project_NewYear_Adv6Tip2BG, '政治', () => teacherPages.current?.goTo(2))}
        {tab(globalImages.module_Project_NewYear_Adv6Tip3BG, '数学', () => teacherPages.current?.goTo(0))}
        <CampaignPicture source={globalImages.module_Project_NewYear_Adv6Tip4BG} name="专业课" style={styles.tab} />
        <CampaignPicture source={globalImages.module_Project_NewYear_Adv6Tip5BG} name="规划" style={styles.tab} />
      </View>
      <WebCarousel ref={teacherPages} style={styles.teacherPages}>
        {teachers.map((cards, index) => (
          <CampaignPicture
            key={index}
            source={globalImages.module_Project_NewYear_BannerTeacherBG}
            style={styles.teacherPage}
          >
            <ScrollView nestedScrollEnabled contentContainerStyle={styles.page}>
              {cards.map((card) => (
                <Teacher key={card.name} {...card} />
              ))}
            </ScrollView>
          </CampaignPicture>
        ))}
      </WebCarousel>
      <CampaignPicture
        source={globalImages.module_Project_NewYear_BottomBG}
        name="新的一年，金榜题名"
        style={styles.part}
      />
    </CampaignPage>
  );
}

/**
 * The grid holds two cards to a row: 2 × 136 + 10 = 282 fits into 290, a third doesn't, so the
 * four classes make two rows. The six signs need 6 × 46 + 5 × 4 = 296 of the 330 that `advice`
 * offers. A teacher page is 290 high, and its paddings of 46 and 14 leave 230 in which the cards
 * scroll. Both carousels have a fixed height of 330, so a longer list scrolls within its page and
 * doesn't stretch the campaign.
 */
const styles = StyleSheet.create({
  sheet: { width: 341, marginTop: 60, alignItems: 'center' },
  grid: {
    width: 290,
    marginTop: 56,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    // Else phones give pictures of which only the width is known no height.
    alignItems: 'flex-start',
    gap: 10,
  },
  small: { width: 136 },
  wideButton: { width: 327, marginTop: 15 },
  courses: { marginTop: 60, paddingTop: 56, alignItems: 'center', gap: 19 },
  course: { width: 280 },
  advice: { width: 330, marginTop: 60, paddingTop: 92, alignItems: 'center' },
  signs: { marginTop: 20, flexDirection: 'row', gap: 4 },
  sign: { width: 46 },
  planner: { width: 159, marginTop: 14 },
  part: { marginTop: 30 },
  tabs: { marginVertical: 10, flexDirection: 'row', gap: 8 },
  tab: { width: 'auto', height: 24 },
  classPages: { height: 330 },
  classPage: { maxHeight: 300 },
  page: { alignItems: 'center' },
  class: { width: 237, marginBottom: 10 },
  teacherPages: { height: 330 },
  teacherPage: { width: 290, height: 290, paddingTop: 46, paddingBottom: 14, alignSelf: 'center' },
  teacher: { width: 244, marginBottom: 5 },
  code: { width: 320 },
});
