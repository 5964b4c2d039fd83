/*
 * Draws one course as a CourseRow and decides where a press on it leads. The raw data becomes a
 * CourseItemBean first, and the tags, the badge, the count and the press all work from that bean.
 * The price area has chips and the former price above, the count and the current price below,
 * unless the caller supplies its own content. A public course is played at once, while others open
 * a detail page chosen by their type.
 */
import { isPublic } from '@common/enum/CourseType';
import { mapRecord } from '@common/helper/load/mapRecord';
import { getPersonNumber } from '@common/helper/value/format';
import { GradientView, StyleSheet, Text } from '@common/ui';
import { PlayerHelper } from '@common/view/player/PlayerHelper';
import { PriceView } from '@common/view/price/PriceView';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { CourseItemBean } from '../bean/CourseItemBean';
import { CourseItemStyles, CourseRow } from './CourseRow';
import { courseTags } from './courseTags';

interface CourseItemViewProps {
  data: Partial<CourseItemBean>;
  showBottomLine?: boolean;
  style?: StyleProp<ViewStyle>;
  rightContainerStyle?: StyleProp<ViewStyle>;
  closePriceFlex?: boolean;
  /** Stands in place of the price area. */
  contentView?: ReactNode;
  /** Counts who watched instead of who bought. */
  isOpenClass?: boolean;
  /** Says that the price is the one after a coupon. */
  isShowQ?: boolean;
}

/**
 * As an observer the row redraws when an observable it reads while drawing changes.
 */
export const CourseItemView = observer(({ data, showBottomLine = true, ...props }: CourseItemViewProps) => {
  // What remains in layout (style, rightContainerStyle and closePriceFlex) goes on to CourseRow
  // unchanged.
  const { contentView, isOpenClass = false, isShowQ, ...layout } = props;
  const course = mapRecord(CourseItemBean, data);
  // A course counts as bought by itself or through a package; the badge needs a login besides.
  const isBought = course.isBuy() || course.packageCourseStatus === 1;
  return (
    <CourseRow
      {...layout}
      cover={course.cover_img}
      title={course.title}
      tags={courseTags(course)}
      isBought={globalStore.accountStore.isLogin && isBought}
      hasLine={showBottomLine && !course.isLastItem}
      onPress={() => open(course)}
    >
      {contentView ?? (
        <>
          <View style={globalStyles.rowItemCenter}>
            {course.is_show_discount === 1 && <Chip text={'discount_fmt'.itn({ number: course.discount })} />}
            {course.is_vip === 1 && <Chip text={'vipFree'.itn()} />}
            <PriceView price={course.underlined_price} isMidLinePrice containerStyle={styles.former} />
          </View>
          <View style={globalStyles.rowItemCenter}>
            <Text style={[CourseItemStyles.count, globalStyles.flex]}>{countText(course, isOpenClass)}</Text>
            {isShowQ && <Text style={styles.afterCoupon}>券后</Text>}
            <PriceView price={course.price} color="#FF2424" freeStyle={styles.free} unitStyle={styles.unit} />
          </View>
        </>
      )}
    </CourseRow>
  );
});

const Chip = ({ text }: { text: string }) => (
  <GradientView colors={['#e8d7aa', '#f0e1ba']} angle={270} style={styles.chip}>
    <Text style={styles.chipText}>{text}</Text>
  </GradientView>
);

/** Who pays for a course is not told how many others did. */
function countText(course: CourseItemBean, isOpenClass: boolean): string {
  const count = (key: string, people: number) => key.itn({ number: getPersonNumber(people) });
  // Asked before the public case, so isOpenClass settles the wording for public courses too. No
  // viewers gives an empty text, not a count of 0.
  if (isOpenClass) return course.brows_num ? count('open_class_fmt', course.brows_num) : '';
  if (isPublic(course.course_type)) return count('browser_fmt', course.browserNumber());
  // Only a price of exactly 0 shows the number of students; a course at 9900 leaves the text
  // empty, though the Text still fills the row and keeps the price at the right.
  return course.price === 0 ? count('sign_up_fmt', course.salesNumber()) : '';
}

const CLASS = 3;

function open(course: CourseItemBean) {
  // The row may stand in a sheet, which should not stay open over the player or the next page.
  closeModal();
  const { course_basis_id } = course;
  // The course serves both as the lesson and as its course. This comes before the check for CLASS,
  // so a public course never opens a page from here.
  if (isPublic(course.course_type)) return PlayerHelper.play(course, course);
  if (course.type === CLASS) return globalRouter.push('classesDetail', { id: course_basis_id, dis_type: 2 });
  // The first id that is not 0 or missing wins: course_id 0, course_basis_id 12 and id 90 open
  // course 12.
  globalRouter.push('courseDetail', { id: course.course_id || course_basis_id || course.id });
}

/**
 * The automatic margin of former takes up the free space, so that price stays at the right with or
 * without chips before it.
 */
const styles = StyleSheet.create({
  chip: { height: 17, marginRight: 5, paddingHorizontal: 5, borderRadius: 2, justifyContent: 'center' },
  chipText: { fontSize: 12, color: '#4d2a15' },
  former: { marginLeft: 'auto' },
  afterCoupon: { marginRight: 3, fontSize: 11, color: '#FE4B30' },
  free: { fontSize: 16, fontWeight: 'bold' },
  unit: { marginBottom: 4, ios: { marginBottom: 2 } },
});
