/*
 * Builds the Double Twelve campaign page from fixed lists of subjects, teachers and classes. The
 * class cards lead to the details of a class, the coupon pictures carry the ids of their coupons,
 * and the remaining buttons open a QR code or the rules. One number held by the screen connects
 * the row of subject pictures with the teacher cards under it. A press on a subject changes that
 * number, and the next render looks up the teachers by it.
 */
import type { Picture } from '@common/res/globalImages';
import { StyleSheet, Text, Touchable } from '@common/ui';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { classCard, type DoubleTClassBean, teacherCard } from '../bean/cards';
import { clickTip } from '../view/ActivityRulesModal';
import { CampaignPage } from '../view/CampaignPage';
import { CampaignPicture, PictureButton } from '../view/CampaignPicture';
import { clickGotoQCTip } from '../view/CampaignQrPopup';
import { CouponPicture } from '../view/CouponPicture';
import { promptForGoals } from '../view/ExamIntentionPromptModal';
import { PictureTabs } from '../view/PictureTabs';
import { TeacherCards } from '../view/TeacherCards';

/**
 * Each entry serves twice: PictureTabs gets the whole list as its tabs, and TeacherCards gets the
 * `teachers` of the chosen entry. A subject added here therefore needs both of its tab pictures as
 * well as a list, which may be empty, as for 专业课. Some teacherCard calls leave out the number at
 * the end, so whoever reads the cards has to reckon with teachers who have none.
 */
const subjects = [
  {
    name: '数学',
    chosen: globalImages.module_Project_DoubleT_SXSel,
    other: globalImages.module_Project_DoubleT_SXnoSel,
    teachers: [
      teacherCard(globalImages.module_Project_DoubleT_Teacher_LYL, '刘老师', 179263530),
      teacherCard(globalImages.module_Project_DoubleT_Teacher_JQH, '蒋老师'),
      teacherCard(globalImages.module_Project_DoubleT_Teacher_JXQ, '贾老师', 179263532),
      teacherCard(globalImages.module_Project_DoubleT_Teacher_LQB, '李老师', 179263527),
      teacherCard(globalImages.module_Project_DoubleT_Teacher_SG, '宋老师', 179263524),
      teacherCard(globalImages.module_Project_DoubleT_Teacher_SH, '沈老师'),
      teacherCard(globalImages.module_Project_DoubleT_Teacher_SYN, '孙老师', 179263531),
      teacherCard(globalImages.module_Project_DoubleT_Teacher_WSA, '王老师', 179263528),
      teacherCard(globalImages.module_Project_DoubleT_Teacher_ZJM, '张老师', 179263529),
      teacherCard(globalImages.module_Project_DoubleT_Teacher_WYM, '吴老师', 179263525),
      teacherCard(globalImages.module_Project_DoubleT_Teacher_WZY, '魏老师'),
    ],
  },
  {
    name: '英语',
    chosen: globalImages.module_Project_DoubleT_YYSel,
    other: globalImages.module_Project_DoubleT_YYnoSel,
    teachers: [
      teacherCard(globalImages.module_Project_DoubleT_Teacher_YY_LXY, '林老师', 179254890),
      teacherCard(globalImages.module_Project_DoubleT_Teacher_YY_BYK, '白老师'),
      teacherCard(globalImages.module_Project_DoubleT_Teacher_YY_GL, '高老师'),
      teacherCard(globalImages.module_Project_DoubleT_Teacher_YY_HRG, '韩老师'),
      teacherCard(globalImages.module_Project_DoubleT_Teacher_YY_ML, '马老师'),
      teacherCard(globalImages.module_Project_DoubleT_Teacher_YY_YT, '杨老师'),
      teacherCard(globalImages.module_Project_DoubleT_Teacher_YY_ZYM, '赵老师'),
      teacherCard(globalImages.module_Project_DoubleT_Teacher_YY_ZZ, '郑老师'),
      teacherCard(globalImages.module_Project_DoubleT_Teacher_YY_ZJL, '朱老师'),
    ],
  },
  {
    name: '政治',
    chosen: globalImages.module_Project_DoubleT_ZZSel,
    other: globalImages.module_Project_DoubleT_ZZnoSel,
    teachers: [
      teacherCard(globalImages.module_Project_DoubleT_Teacher_ZZ_HGG, '何老师'),
      teacherCard(globalImages.module_Project_DoubleT_Teacher_ZZ_LB, '罗老师'),
      teacherCard(globalImages.module_Project_DoubleT_Teacher_ZZ_MP, '孟老师', 178876150),
      teacherCard(globalImages.module_Project_DoubleT_Teacher_ZZ_XHW, '徐老师'),
    ],
  },
  {
    name: '规划',
    chosen: globalImages.module_Project_DoubleT_GHSel,
    other: globalImages.module_Project_DoubleT_GHnoSel,
    teachers: [teacherCard(globalImages.module_Project_DoubleT_Teacher_GH_ZXS, '钟老师')],
  },
  {
    name: '专业课',
    chosen: globalImages.module_Project_DoubleT_ZYKSel,
    other: globalImages.module_Project_DoubleT_ZYKnoSel,
    teachers: [],
  },
];

/**
 * The titles must be unique, since they're the React keys of the cards. The ids can't serve for
 * that: the three maths classes share the id 192, and the picture too, and differ by title alone.
 */
const classes = [
  classCard(globalImages.module_Project_DoubleT_Class_SX, '24Tolvery题名数学一', 192),
  classCard(globalImages.module_Project_DoubleT_Class_SX, '24Tolvery题名数学二', 192),
  classCard(globalImages.module_Project_DoubleT_Class_SX, '24Tolvery题名数学三', 192),
  classCard(globalImages.module_Project_DoubleT_Class_YY2, '24Tolvery题名班英语二', 195),
  classCard(globalImages.module_Project_DoubleT_Class_YY1, '24Tolvery题名班英语一', 194),
  classCard(globalImages.module_Project_DoubleT_Class_ZZ, '24Tolvery题名班政治', 193),
];

/**
 * The whole card is one touch target, so 点击查看 is plain text without a handler of its own. The
 * title is held to one line because the card has a fixed height, and a second line would push the
 * bottom row down. The card for 政治, for example, opens classesDetail with id 193 and dis_type 2.
 */
const FreeClass = ({ img, classTitle, classid }: DoubleTClassBean) => (
  <Touchable style={styles.class} onPress={() => routeTo('classesDetail', { id: classid, dis_type: 2 })}>
    <CampaignPicture source={img} style={styles.classPicture} />
    <Text numberOfLines={1} style={styles.classTitle}>
      {classTitle}
    </Text>
    <View style={globalStyles.rowItemBetweenCenter}>
      <Text style={styles.free}>免费</Text>
      <Text style={styles.look}>点击查看</Text>
    </View>
  </Touchable>
);

/**
 * Called during rendering with a picture and a name, it gives back the handler for the press. The
 * delay also matters for `styles`, a constant declared below that can't be read before the module
 * has run to its end.
 */
const askTeacher = (source: Picture, name: string) => () =>
  clickGotoQCTip({ source, name, closedBy: 'foot', style: styles.code });

/** 12 December: free classes, coupons, and the teachers behind them. */
export function DoubleTwelveScreen() {
  // A place in `subjects`, starting with 数学. PictureTabs receives the setter itself as `onChange`,
  // so it has to report a place within the list; `subjects[subject].teachers` would throw for any
  // other number.
  const [subject, choose] = useState(0);
  // Runs once the page has mounted; without the empty list it would run after every render, and so
  // again on each change of subject.
  useEffect(promptForGoals, []);
  // Spreading `card` hands its fields to FreeClass as props, so the field names of
  // DoubleTClassBean and the names that FreeClass takes apart must stay the same.
  return (
    <CampaignPage title="双十二" color="#F2552C">
      <CampaignPicture source={globalImages.module_Project_DoubleT_Header} name="双十二年终盛典" />
      <CampaignPicture source={globalImages.module_Project_DoubleT_Activity1} name="免费领班级" />
      <View style={styles.classes}>
        {classes.map((card) => (
          <FreeClass key={card.classTitle} {...card} />
        ))}
      </View>
      <PictureButton
        source={globalImages.module_Project_DoubleT_Activity1Tip}
        name="添加助教老师，领取配套资料"
        style={styles.tip}
        onPress={askTeacher(globalImages.module_Project_DoubleT_qcBg1, '领取配套资料')}
      />
      <PictureButton
        source={globalImages.module_Project_DoubleT_Activity1TipDetail}
        name="活动参与须知"
        onPress={() => clickTip(globalImages.module_Project_DoubleT_TipContent)}
      />
      <CampaignPicture source={globalImages.module_Project_DoubleT_Activity2} name="优惠券" />
      <CouponPicture id={72} source={globalImages.module_Project_DoubleT_Coupon1} name="领取 100 元优惠券" />
      <CouponPicture id={84} source={globalImages.module_Project_DoubleT_Coupon2} name="领取 300 元优惠券" />
      <CampaignPicture source={globalImages.module_Project_DoubleT_Activity2Tip} name="领取后在我的优惠券中查看" />
      <PictureButton
        source={globalImages.module_Project_DoubleT_Activity2AddTeacher}
        name="咨询选课老师"
        style={styles.tip}
        onPress={askTeacher(globalImages.module_Project_DoubleT_qcBg2, '咨询选课老师')}
      />
      <CampaignPicture source={globalImages.module_Project_DoubleT_IntroHeader} name="豪华师资" />
      <PictureTabs tabs={subjects} value={subject} style={styles.tabs} tabStyle={styles.tab} onChange={choose} />
      <TeacherCards
        cards={subjects[subject].teachers}
        style={styles.teacher}
        play={globalImages.module_Project_DoubleT_Right}
        playStyle={styles.play}
      />
      <CampaignPicture source={globalImages.module_Project_DoubleT_About} name="关于我们" />
      <Text style={styles.about}>
        Tolvery教育科技有限公司（简称“Tolvery”）专注考研服务，涵盖产品研发、运营、销售、交付与售后，提供数学、政治、英语和专业课的辅导。
      </Text>
    </CampaignPage>
  );
}

/**
 * Two class cards fill a row: 2 × 163 = 326 of 335, and `space-between` puts the remaining 9
 * between them, the same as the margin below each card. A third card doesn't fit, so the six
 * classes make three rows. `overflow: 'hidden'` lets the card's round corners cut the picture,
 * which has square ones. In `look`, a radius of 11 is half the line height of 22 and gives round
 * ends.
 */
const styles = StyleSheet.create({
  classes: { width: 335, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  class: { width: 163, height: 200, marginBottom: 9, borderRadius: 8, overflow: 'hidden', backgroundColor: 'white' },
  classPicture: { height: 130 },
  classTitle: { marginVertical: 8, textAlign: 'center', fontSize: 13, color: globalColors.titleColor },
  free: { marginLeft: 10, fontSize: 15, fontWeight: 'bold', color: '#F2552C' },
  look: {
    marginRight: 10,
    paddingHorizontal: 8,
    lineHeight: 22,
    borderRadius: 11,
    overflow: 'hidden',
    fontSize: 11,
    color: 'white',
    backgroundColor: '#F2552C',
  },
  tip: { width: 335, marginTop: 6 },
  code: { width: 335 },
  tabs: { height: 70, gap: 8 },
  tab: { width: 'auto', height: 60 },
  teacher: { width: 295 },
  play: { top: 10, left: 165, width: 135 },
  about: { paddingHorizontal: 20, paddingBottom: 30, fontSize: 13, lineHeight: 21, color: 'white' },
});
