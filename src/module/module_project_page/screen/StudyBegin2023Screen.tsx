/*
 * Draws one long campaign page: a header picture, a bar of four anchors that sticks to the top,
 * four sections and a teacher's QR code between the second and the third. Each section notes its
 * top edge when it is laid out, and a press on an anchor scrolls to the edge noted under the same
 * index. Two picture buttons open a popup with a QR code, while the teacher's code is saved to the
 * phone by a long press.
 */
import { NativeAction } from '@common/host/NativeAction';
import { capturePicture, StyleSheet, Touchable } from '@common/ui';
import { isStill } from '@common/ui/motion';
import { AppDownloadHeader } from '@common/view/advert/AppDownloadHeader';
import { useRef } from 'react';
import { type LayoutChangeEvent, ScrollView, View } from 'react-native';
import { CampaignPicture, PictureButton } from '../view/CampaignPicture';
import { clickGotoQCTip } from '../view/CampaignQrPopup';
import { ClassPictures } from '../view/ClassPictures';
import { CouponPicture } from '../view/CouponPicture';
import { StudyBeginClasses } from '../view/StudyBeginClasses';
import { StudyBeginDraw } from '../view/StudyBeginDraw';

/**
 * The index ties an entry to its section: 0 is `Offers`, 1 `StudyBeginDraw`, 2 `Coupons`, 3
 * `StudyBeginClasses`. Reorder both lists together, or a button scrolls to the wrong place. `name`
 * is the React key of the button and of the section, so it has to be unique.
 */
const anchors = [
  { name: '好课', source: globalImages.module_Project_StudyBegin2023_item1 },
  { name: '抽奖', source: globalImages.module_Project_StudyBegin2023_item2 },
  { name: '优惠券', source: globalImages.module_Project_StudyBegin2023_item3 },
  { name: '选课', source: globalImages.module_Project_StudyBegin2023_item4 },
];

/**
 * The button for the teacher lies absolutely, 8 above the lower edge of the background, so it
 * takes no room in the column and the `gap` doesn't apply to it.
 */
const Offers = () => (
  <CampaignPicture
    source={globalImages.module_Project_StudyBegin2023_adv1BG}
    name="开学好课"
    style={[styles.block, styles.offers]}
  >
    <ClassPictures
      classes={[
        [globalImages.module_Project_StudyBegin2023_adv1Class1, 225],
        [globalImages.module_Project_StudyBegin2023_adv1Class2, 226],
      ]}
      style={styles.offer}
    />
    <PictureButton
      source={globalImages.module_Project_StudyBegin2023_adv1Serve}
      name="添加老师领资料"
      style={styles.ask}
      onPress={() =>
        clickGotoQCTip({
          source: globalImages.module_Project_StudyBegin2023_QC1,
          name: '领取开学资料',
          style: styles.code,
        })
      }
    />
  </CampaignPicture>
);

/**
 * Saves the code by capturing the drawn view instead of fetching the picture's source. The long
 * press fires while the finger is still down, so `activeOpacity` 1 matters: the code must not fade
 * while it is captured.
 */
function Teacher() {
  // Sits on the touchable around the code, so the capture holds the code and not the larger
  // teacher picture behind it.
  const code = useRef<View>(null);
  // Does nothing while the view isn't mounted. `capturePicture` has to yield bare base64 text, as
  // the data prefix is put on here. The result is returned, so a failed capture or a rejected save
  // reaches the `catch` at the long press, which shows the toast.
  const save = async () =>
    code.current && NativeAction.saveToCameraRoll(`data:image/png;base64,${await capturePicture(code.current)}`);
  return (
    <CampaignPicture
      source={globalImages.module_Project_StudyBegin2023_AddteacherBG}
      name="添加老师"
      style={[styles.block, styles.teacher]}
    >
      <Touchable
        ref={code}
        accessibilityLabel="长按保存二维码"
        activeOpacity={1}
        style={styles.teacherCode}
        onLongPress={() => save().catch(() => showToast('图片保存失败'))}
      >
        <CampaignPicture source={globalImages.module_Project_StudyBegin2023_AddteacherQC} />
      </Touchable>
    </CampaignPicture>
  );
}

/**
 * Each `id` belongs to the picture and the amount beside it, so change the three together. The
 * widths add up to 105 + 89 + 89 = 283 of 329, and `space-evenly` splits the other 46 into four
 * gaps of 11.5.
 */
const Coupons = () => (
  <CampaignPicture
    source={globalImages.module_Project_StudyBegin2023_adv3BG}
    name="开学优惠券"
    style={[styles.block, styles.coupons]}
  >
    <View style={styles.couponRow}>
      <CouponPicture
        id={161}
        source={globalImages.module_Project_StudyBegin2023_adv3Coupn1}
        name="领取 100 元优惠券"
        style={styles.firstCoupon}
      />
      <CouponPicture
        id={162}
        source={globalImages.module_Project_StudyBegin2023_adv3Coupn2}
        name="领取 300 元优惠券"
        style={styles.coupon}
      />
      <CouponPicture
        id={163}
        source={globalImages.module_Project_StudyBegin2023_adv3Coupn3}
        name="领取 500 元优惠券"
        style={styles.coupon}
      />
    </View>
    <PictureButton
      source={globalImages.module_Project_StudyBegin2023_MoreTeacherBG}
      name="更多优惠，咨询老师"
      style={styles.more}
      onPress={() =>
        clickGotoQCTip({
          source: globalImages.module_Project_StudyBegin2023_QC2,
          name: '咨询更多优惠',
          style: styles.code,
        })
      }
    />
  </CampaignPicture>
);

/** The start of the term in spring 2023: classes, a lucky draw and coupons, with a bar that leads to each. */
export function StudyBegin2023Screen() {
  const page = useRef<ScrollView>(null);
  // Written by `onLayout` and read only on a press, so a ref is enough; state would draw the whole
  // page again after each measurement.
  const tops = useRef<number[]>([]);
  // The stuck bar covers the top of the scroll view, so its height is taken off: a section at 900
  // is scrolled to 900 - 45 = 855 and begins right below the bar. The section must have been laid
  // out before.
  const scrollTo = (place: number) =>
    page.current?.scrollTo({ y: tops.current[place] - styles.bar.height, animated: !isStill() });
  // Built as one array so that `place` matches `anchors`, although the teacher's block later
  // splits it with `slice`.
  const sections = [Offers, StudyBeginDraw, Coupons, StudyBeginClasses].map((Section, place) => (
    <View
      key={anchors[place].name}
      style={styles.section}
      onLayout={({ nativeEvent }: LayoutChangeEvent) => {
        // This `y` counts from the top of the scrolled content because the wrapper is a direct
        // child of the scroll view. Inside another view it would count from that view, and the
        // anchors would miss.
        tops.current[place] = nativeEvent.layout.y;
      }}
    >
      <Section />
    </View>
  ));
  // `stickyHeaderIndices` counts the children of the scroll view: 0 is the header picture, 1 the
  // bar. Anything put before the bar moves it to another index.
  return wrapWithSafe(
    <>
      <AppDownloadHeader />
      <ScrollView ref={page} stickyHeaderIndices={[1]} style={styles.page} contentContainerStyle={styles.column}>
        <CampaignPicture source={globalImages.module_Project_StudyBegin2023_Header} name="开学季" />
        <View style={styles.bar}>
          {anchors.map(({ name, source }, place) => (
            <PictureButton
              key={name}
              source={source}
              name={name}
              style={styles.anchor}
              onPress={() => scrollTo(place)}
            />
          ))}
        </View>
        {sections.slice(0, 2)}
        <Teacher />
        {sections.slice(2)}
        <CampaignPicture
          source={globalImages.module_Project_StudyBegin2023_about}
          name="新学期，一起加油"
          style={styles.about}
        />
      </ScrollView>
    </>,
    true,
    styles.page,
  );
}

/**
 * `scrollTo` calculates with `bar.height`, so it has to stay a number. The bar needs a background
 * of its own, since the sections pass beneath it.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: '#5B4FD1' },
  column: { width: 375, alignSelf: 'center' },
  bar: {
    height: 45,
    paddingHorizontal: 6,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    backgroundColor: '#5B4FD1',
  },
  anchor: { width: 77 },
  section: { alignItems: 'center' },
  block: { marginBottom: 30, alignSelf: 'center', alignItems: 'center' },
  offers: { width: 341, paddingTop: 70, gap: 16 },
  offer: { width: 305 },
  ask: { position: 'absolute', bottom: 8, width: 163 },
  code: { width: 304 },
  teacher: { width: 339, justifyContent: 'center' },
  teacherCode: { width: 255 },
  coupons: { width: 329, paddingTop: 45 },
  couponRow: { width: '100%', flexDirection: 'row', justifyContent: 'space-evenly' },
  firstCoupon: { width: 105 },
  coupon: { width: 89 },
  more: { position: 'absolute', bottom: 7, width: 162 },
  about: { width: 342, marginTop: 10, marginBottom: 20, alignSelf: 'center' },
});
