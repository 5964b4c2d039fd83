/*
 * Lays out the Christmas campaign as a column of pictures, some of which can be pressed to reach
 * courses, classes, coupons, QR code popups or the rules. The content is fixed in the code, and
 * the only state is the place of the chosen subject. That number marks a tab and picks the
 * teachers shown below the tabs, so both follow from one press. Opening the page also starts the
 * prompt for the visitor's goals.
 */
import type { Picture } from '@common/res/globalImages';
import { settings } from '@common/settings';
import { StyleSheet, Text, Touchable } from '@common/ui';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { type DoubleTImageBean, teacherCard } from '../bean/cards';
import { clickTip } from '../view/ActivityRulesModal';
import { CampaignPage } from '../view/CampaignPage';
import { CampaignPicture, PictureButton } from '../view/CampaignPicture';
import { clickGotoQCTip } from '../view/CampaignQrPopup';
import { CouponPicture } from '../view/CouponPicture';
import { promptForGoals } from '../view/ExamIntentionPromptModal';
import { TeacherCards } from '../view/TeacherCards';

/**
 * A subject is known by its place here: the tabs are drawn in this order and the teacher cards are
 * looked up by the same number, so a reordering moves both together. Place 0 is 考研数学 with eleven
 * teachers, place 4 is 考研专业课 with an empty list, which still gets its tab. The pictures are read
 * while the module loads, so globalImages must be there before this module is imported.
 */
const subjects: [name: string, teachers: DoubleTImageBean[]][] = [
  [
    '考研数学',
    [
      teacherCard(globalImages.module_Project_Chrismas_Teacher_SX_JQH, '蒋老师'),
      teacherCard(globalImages.module_Project_Chrismas_Teacher_SX_JXQ, '贾老师', 179263532),
      teacherCard(globalImages.module_Project_Chrismas_Teacher_SX_LXB, '李老师', 179263527),
      teacherCard(globalImages.module_Project_Chrismas_Teacher_SX_LYL, '刘老师', 179263530),
      teacherCard(globalImages.module_Project_Chrismas_Teacher_SX_SG, '宋老师', 179263524),
      teacherCard(globalImages.module_Project_Chrismas_Teacher_SX_SH, '沈老师'),
      teacherCard(globalImages.module_Project_Chrismas_Teacher_SX_SYN, '孙老师', 179263531),
      teacherCard(globalImages.module_Project_Chrismas_Teacher_SX_WSA, '王老师', 179263528),
      teacherCard(globalImages.module_Project_Chrismas_Teacher_SX_WYM, '吴老师', 179263525),
      teacherCard(globalImages.module_Project_Chrismas_Teacher_SX_WZY, '魏老师'),
      teacherCard(globalImages.module_Project_Chrismas_Teacher_SX_ZJM, '张老师', 179263529),
    ],
  ],
  [
    '考研英语',
    [
      teacherCard(globalImages.module_Project_Chrismas_Teacher_YY_LXY, '林老师', 179254890),
      teacherCard(globalImages.module_Project_Chrismas_Teacher_YY_BYK, '白老师'),
      teacherCard(globalImages.module_Project_Chrismas_Teacher_YY_GL, '高老师'),
      teacherCard(globalImages.module_Project_Chrismas_Teacher_YY_HYG, '韩老师'),
      teacherCard(globalImages.module_Project_Chrismas_Teacher_YY_ML, '马老师', 179254855),
      teacherCard(globalImages.module_Project_Chrismas_Teacher_YY_YT, '杨老师'),
      teacherCard(globalImages.module_Project_Chrismas_Teacher_YY_ZPL, '周老师', 176553359),
      teacherCard(globalImages.module_Project_Chrismas_Teacher_YY_ZYM, '赵老师'),
      teacherCard(globalImages.module_Project_Chrismas_Teacher_YY_ZZ, '郑老师'),
    ],
  ],
  [
    '考研政治',
    [
      teacherCard(globalImages.module_Project_Chrismas_Teacher_ZZ_HGG, '何老师'),
      teacherCard(globalImages.module_Project_Chrismas_Teacher_ZZ_LB, '罗老师'),
      teacherCard(globalImages.module_Project_Chrismas_Teacher_ZZ_MP, '孟老师'),
      teacherCard(globalImages.module_Project_Chrismas_Teacher_ZZ_XHL, '徐老师'),
    ],
  ],
  ['考研规划', [teacherCard(globalImages.module_Project_Chrismas_Teacher_GH_ZXS, '钟老师')]],
  ['考研专业课', []],
];

/**
 * Returns a handler instead of opening the popup, so that it can be called while rendering. The
 * inner function reads `styles.code` only when pressed; `styles` is declared further down, and
 * reading it while the module loads would throw.
 */
const askTeacher = (source: Picture, name: string) => () =>
  clickGotoQCTip({ source, name, closedBy: 'foot', style: styles.code });

/** Christmas and New Year's Day: after the exam comes the next one. */
export function ChristmasAdvScreen() {
  // Must stay a valid place in `subjects`, because `subjects[subject][1]` is read without a check.
  // It starts at 0 and is set only from the places that the map over `subjects` hands out.
  const [subject, choose] = useState(0);
  // The empty list makes this run after the first render and not again when a tab is chosen. React
  // takes what the function returns as the cleanup, so promptForGoals may return nothing or a
  // function, but no promise.
  useEffect(promptForGoals, []);
  // The names of the subjects serve as React keys and have to differ. For a tab that isn't chosen,
  // `place === subject && styles.chosen` gives false, which React Native skips in a list of
  // styles.
  return (
    <CampaignPage title="双旦" color="#0F7A4F">
      <CampaignPicture source={globalImages.module_Project_Chrismas_HeaderBG} name="双旦狂欢季" />
      <PictureButton
        source={globalImages.module_Project_Chrismas_FirstBG}
        name="考后估分直播课"
        onPress={() => routeTo('courseDetail', { id: 551 })}
      />
      <PictureButton
        source={globalImages.module_Project_Chrismas_GFBG}
        name="在线估分"
        onPress={() => openLink(settings.EXAM_SCORE_URL)}
      />
      <CampaignPicture source={globalImages.module_Project_Chrismas_TipBG1} name="复试抢先学" />
      <PictureButton
        source={globalImages.module_Project_Chrismas_ExpeBG}
        name="复试体验班"
        onPress={() => routeTo('classesDetail', { id: 202 })}
      />
      <PictureButton
        source={globalImages.module_Project_Chrismas_AddTeacherBG}
        name="添加老师，领复试资料"
        onPress={askTeacher(globalImages.module_Project_Chrismas_qcBG, '领取复试资料')}
      />
      <PictureButton
        source={globalImages.module_Project_Chrismas_ChackClassBG}
        name="活动参与须知"
        onPress={() => clickTip(globalImages.module_Project_Chrismas_tipBG)}
      />
      <CampaignPicture source={globalImages.module_Project_Chrismas_TipBG2} name="优惠券限时领" />
      <View style={styles.coupons}>
        <CouponPicture
          id={72}
          source={globalImages.module_Project_Chrismas_coup1BG}
          name="领取 100 元优惠券"
          style={styles.coupon}
        />
        <CouponPicture
          id={96}
          source={globalImages.module_Project_Chrismas_coup2BG}
          name="领取 200 元优惠券"
          style={styles.coupon}
        />
      </View>
      <CampaignPicture source={globalImages.module_Project_Chrismas_TipBG3} name="新一年，新计划" />
      <PictureButton
        source={globalImages.module_Project_Chrismas_TipBG4}
        name="预约一对一备考规划"
        onPress={askTeacher(globalImages.module_Project_Chrismas_qcBG2, '预约备考规划')}
      />
      <CampaignPicture source={globalImages.module_Project_Chrismas_TeacherSelectHeaderBG} name="名师阵容">
        <View accessibilityRole="tablist" style={styles.tabs}>
          {subjects.map(([name], place) => (
            <Touchable
              key={name}
              accessibilityRole="tab"
              aria-selected={place === subject}
              style={[styles.tab, place === subject && styles.chosen]}
              onPress={() => choose(place)}
            >
              <Text style={[styles.tabText, place === subject && styles.chosenText]}>{name}</Text>
            </Touchable>
          ))}
        </View>
      </CampaignPicture>
      <TeacherCards
        cards={subjects[subject][1]}
        style={styles.teacher}
        play={globalImages.module_Project_Chrismas_PlayBG}
        playStyle={styles.play}
      />
      <CampaignPicture source={globalImages.module_Project_Chrismas_aboutBG} name="关于我们" />
    </CampaignPage>
  );
}

/**
 * The coupons' box keeps the default column direction, so the two coupons stand one below the
 * other at half the width each. `chosen` has to follow `tab` in the style list, or white would win
 * over the red. Its border lies within the fixed 68 by 25, so a tab keeps its size when chosen.
 */
const styles = StyleSheet.create({
  coupons: { width: '100%', alignItems: 'center' },
  coupon: { width: '50%' },
  code: { width: 335 },
  tabs: { marginTop: 88, flexDirection: 'row', justifyContent: 'space-evenly' },
  tab: { width: 68, height: 25, borderRadius: 13, justifyContent: 'center', backgroundColor: 'white' },
  chosen: { borderWidth: 1, borderColor: '#FFE3A8', backgroundColor: '#C4121A' },
  tabText: { textAlign: 'center', fontSize: 12, color: '#666' },
  chosenText: { fontWeight: 'bold', color: '#FFF6E0' },
  teacher: { width: 335 },
  play: { top: 13, left: 225, width: 84 },
});
