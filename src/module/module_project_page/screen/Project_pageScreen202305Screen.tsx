/*
 * Builds a long campaign page from stacked pictures, many of which carry buttons or tabs laid on
 * top of them. The class data sits in two constant lists, one for each tab block, while the
 * component holds only the number of the chosen tab for each. That number goes down to ClassTabs
 * as its value and comes back through onChange. Coupons go by coupon id, classes by class id and
 * the gift box by goods id, so the three kinds of number must not be mixed.
 */
import { StyleSheet } from '@common/ui';
import { useState } from 'react';
import { View } from 'react-native';
import { CampaignPage } from '../view/CampaignPage';
import { CampaignPicture, PictureButton } from '../view/CampaignPicture';
import { clickGotoQCTip } from '../view/CampaignQrPopup';
import { ClassPictures } from '../view/ClassPictures';
import { ClassTabs, classTab } from '../view/ClassTabs';
import { CouponPicture } from '../view/CouponPicture';

/**
 * Each class is a pair of picture and class id, and that pair is the only link between them. The
 * numbers in the picture names do not follow the ids: class3 goes with 264 and class1 with 266, so
 * sorting or renumbering one half alone would send a press to the wrong class. The lists may
 * differ in length, as here with three, two and two classes.
 */
const majors = [
  classTab('教育学', globalImages.module_Project_202305_active2JyxS, globalImages.module_Project_202305_active2JyxNoS, [
    [globalImages.module_Project_202305_active2jyxclass3, 264],
    [globalImages.module_Project_202305_active2jyxclass2, 265],
    [globalImages.module_Project_202305_active2jyxclass1, 266],
  ]),
  classTab('计算机', globalImages.module_Project_202305_active2JsjS, globalImages.module_Project_202305_active2JsjNoS, [
    [globalImages.module_Project_202305_active2jsjclass1, 271],
    [globalImages.module_Project_202305_active2jsjclass2, 270],
  ]),
  classTab('金融学', globalImages.module_Project_202305_active2JrxS, globalImages.module_Project_202305_active2JrxNoS, [
    [globalImages.module_Project_202305_active2jrclass1, 276],
    [globalImages.module_Project_202305_active2jrclass2, 277],
  ]),
];

/**
 * Same shape as the list above, for the second tab block. Four of these ids are written again in
 * the page below: 156 and 157 on the maths buttons, 257 and 258 on the 四六级 buttons. If one of
 * those classes is replaced, both places need the new id, or the tab and the button will lead to
 * different classes.
 */
const subjects = [
  classTab('数学', globalImages.module_Project_202305_active5sxS, globalImages.module_Project_202305_active5sxNoS, [
    [globalImages.module_Project_202305_active5ClassSX1, 231],
    [globalImages.module_Project_202305_active5ClassSX2, 232],
    [globalImages.module_Project_202305_active5ClassSX3, 156],
    [globalImages.module_Project_202305_active5ClassSX4, 157],
  ]),
  classTab('英语', globalImages.module_Project_202305_active5yyS, globalImages.module_Project_202305_active5yyNoS, [
    [globalImages.module_Project_202305_active5ClassYY1, 223],
    [globalImages.module_Project_202305_active5ClassYY2, 224],
    [globalImages.module_Project_202305_active5ClassYY3, 227],
    [globalImages.module_Project_202305_active5ClassYY4, 228],
  ]),
  classTab('政治', globalImages.module_Project_202305_active5zzS, globalImages.module_Project_202305_active5zzNoS, [
    [globalImages.module_Project_202305_active5ClassZZ1, 191],
    [globalImages.module_Project_202305_active5ClassZZ2, 190],
    [globalImages.module_Project_202305_active5ClassZZ3, 189],
    [globalImages.module_Project_202305_active5ClassZZ4, 188],
  ]),
  classTab(
    '专业课1V1',
    globalImages.module_Project_202305_active5jykS,
    globalImages.module_Project_202305_active5jykNoS,
    [
      [globalImages.module_Project_202305_active5ClassJYK1, 216],
      [globalImages.module_Project_202305_active5ClassJYK2, 214],
      [globalImages.module_Project_202305_active5ClassJYK3, 217],
      [globalImages.module_Project_202305_active5ClassJYK4, 218],
      [globalImages.module_Project_202305_active5ClassJYK5, 219],
    ],
  ),
  classTab('四六级', globalImages.module_Project_202305_active5sljS, globalImages.module_Project_202305_active5sljNoS, [
    [globalImages.module_Project_202305_active5ClassSLJ1, 257],
    [globalImages.module_Project_202305_active5ClassSLJ2, 258],
  ]),
];

/**
 * Two buttons share this popup, the one after the coupons and the wide one beneath them. It takes
 * no parameters, so the press event handed to onPress is dropped and does not reach the popup's
 * options.
 */
const clickGotoTeacherTip = () =>
  clickGotoQCTip({
    source: globalImages.module_Project_202305_teacherQcBG,
    name: '添加老师，领取福利',
    style: styles.code,
  });

/** May: coupons, and the classes of every subject. */
export function Project_pageScreen202305Screen() {
  // Starts at 0, the place of 教育学 in the list, so a class list is on view before anything is
  // pressed.
  const [major, chooseMajor] = useState(0);
  // Kept apart from the major: both blocks are on the page at once, and choosing 英语 here must
  // leave the upper block as it was.
  const [subject, chooseSubject] = useState(0);
  // Nesting decides what lies on what: the coupons sit in the panel, and the panel sits in the
  // header picture. The order of the siblings matters too, because several sections have a
  // negative top margin and slide up over the one before them; moving a section changes what it
  // covers. The gift box button opens goodsDetail with 134, which is a goods id and has nothing to
  // do with the class ids around it.
  return (
    <CampaignPage title="五月专题" color="#0F9D8A">
      <CampaignPicture source={globalImages.module_Project_202305_header} name="五月专题">
        <CampaignPicture source={globalImages.module_Project_202305_headerContentBG} style={styles.panel}>
          <View style={styles.coupons}>
            <CouponPicture
              id={644}
              source={globalImages.module_Project_202305_coupon1}
              name="领取 100 元优惠券"
              style={styles.coupon}
            />
            <CouponPicture
              id={645}
              source={globalImages.module_Project_202305_coupon2}
              name="领取 500 元优惠券"
              style={styles.coupon}
            />
            <PictureButton
              source={globalImages.module_Project_202305_couponMore}
              name="更多优惠，咨询老师"
              style={styles.coupon}
              onPress={clickGotoTeacherTip}
            />
          </View>
          <PictureButton
            source={globalImages.module_Project_202305_headerContentBottom}
            name="添加老师，领取隐藏福利"
            style={styles.teacher}
            onPress={clickGotoTeacherTip}
          />
        </CampaignPicture>
      </CampaignPicture>
      <CampaignPicture
        source={globalImages.module_Project_202305_activeBG2}
        name="专业课热门班级"
        style={styles.majors}
      >
        <ClassTabs
          tabs={majors}
          value={major}
          style={styles.majorTabs}
          tabStyle={styles.majorTab}
          classStyle={styles.majorClass}
          onChange={chooseMajor}
        />
      </CampaignPicture>
      <CampaignPicture source={globalImages.module_Project_202305_activeBG3} name="五月必备好课" />
      <CampaignPicture source={globalImages.module_Project_202305_activetipBG4} name="限时特惠" style={styles.tip} />
      <CampaignPicture
        source={globalImages.module_Project_202305_active4BG1}
        name="考研真题资料礼盒"
        style={styles.raised}
      >
        <PictureButton
          source={globalImages.module_Project_202305_activeBtnBG}
          name="购买考研真题资料礼盒"
          style={[styles.buy, styles.low]}
          onPress={() => routeTo('goodsDetail', { id: 134 })}
        />
      </CampaignPicture>
      <CampaignPicture source={globalImages.module_Project_202305_active4BG2} name="大学英语四六级">
        <View style={styles.buttons}>
          <ClassPictures
            style={styles.buy}
            classes={[
              [globalImages.module_Project_202305_activeBtn4jBG, 257],
              [globalImages.module_Project_202305_activeBtn6jBG, 258],
            ]}
          />
        </View>
      </CampaignPicture>
      <CampaignPicture source={globalImages.module_Project_202305_active4BG3} name="数学领学班">
        <View style={styles.buttons}>
          <ClassPictures
            style={styles.buy}
            classes={[
              [globalImages.module_Project_202305_activeBtnsysBG, 156],
              [globalImages.module_Project_202305_activeBtnsrBG, 157],
            ]}
          />
        </View>
      </CampaignPicture>
      <CampaignPicture source={globalImages.module_Project_202305_active4BG4} name="考研入门规划班">
        <ClassPictures
          style={[styles.buy, styles.low]}
          classes={[[globalImages.module_Project_202305_activeBtnKnwBG, 246]]}
        />
      </CampaignPicture>
      <CampaignPicture source={globalImages.module_Project_202305_active5Tip} name="全部班级" style={styles.title} />
      <View style={styles.classes}>
        <ClassTabs
          tabs={subjects}
          value={subject}
          style={styles.subjectTabs}
          tabStyle={styles.subjectTab}
          classStyle={styles.class}
          onChange={chooseSubject}
        />
      </View>
      <CampaignPicture source={globalImages.module_Project_202305_active6BG} name="一起上岸" />
    </CampaignPage>
  );
}

/**
 * The sizes are fitted to the artwork, so a new picture may need new offsets. Three coupons of 86
 * with two gaps of 10 take 278, exactly the width of the teacher button below them, and leave 19
 * on each side of the 316 panel. The buttons and low styles share a left margin of 242, which
 * keeps the buy buttons of different sections in one column; with a width of 120 they end at 362.
 */
const styles = StyleSheet.create({
  panel: { width: 316, marginTop: 302, alignSelf: 'center', alignItems: 'center' },
  coupons: { marginTop: 44, flexDirection: 'row', gap: 10 },
  coupon: { width: 86 },
  teacher: { width: 278, marginTop: 10 },
  code: { width: 304 },
  majors: { marginTop: -112, alignItems: 'center' },
  majorTabs: { height: 50, marginTop: 130, gap: 20 },
  majorTab: { width: 60 },
  majorClass: { width: 313, marginTop: 8 },
  tip: { width: 295, marginTop: -37 },
  raised: { marginTop: -37 },
  buttons: { marginTop: 142, marginLeft: 242, gap: 20, alignItems: 'flex-start' },
  buy: { width: 120 },
  low: { marginTop: 196, marginLeft: 242 },
  title: { width: 295 },
  classes: {
    width: 335,
    marginTop: -50,
    marginBottom: 20,
    alignItems: 'center',
    borderRadius: 5,
    backgroundColor: '#E3F6F2',
  },
  subjectTabs: { height: 60, gap: 6 },
  subjectTab: { width: 'auto', height: 26 },
  class: { width: 302, marginTop: 5, marginBottom: 8 },
});
