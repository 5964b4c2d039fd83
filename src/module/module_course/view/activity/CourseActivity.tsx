/*
 * Lists the offers of a product page in separate rows: union discounts, course packages, coupons
 * and services. Each row appears only when it has something to show, and a press on the first two
 * opens a sheet with the full list. Coupons are left to CouponCard and services to
 * showServiceAlert. The same component serves goods, which have no course data and therefore
 * neither union discounts nor services.
 */
import { Picture, StyleSheet, Text } from '@common/ui';
import { BottomListModalView } from '@common/view/detail/BottomListModalView';
import { RightArrowContainer } from '@common/view/detail/RightArrowContainer';
import { PriceView } from '@common/view/price/PriceView';
import type { CouponBean } from '@feature/coupon/bean/CouponBean';
import { View } from 'react-native';
import type { UnionDiscount } from '../../api/CourseApi';
import type { CourseDetailInfo } from '../../bean/CourseDetailInfo';
import { CouponCard } from './CouponCard';
import { CoursePackageEntranceItem, PackageTag } from './CoursePackageEntranceItem';
import { SimpleServiceItem, showServiceAlert } from './services';
import { UnionBuyItem } from './UnionBuyItem';

interface CourseActivityProps {
  /** Absent on a page of goods. */
  courseData?: CourseDetailInfo;
  couponData?: CouponBean[];
  unionDisCountData?: UnionDiscount[];
  packageData?: { id: number; package_name: string }[];
}

/** What makes a product cheaper, and what comes with it. */
export function CourseActivity({ courseData, couponData = [], packageData = [], ...props }: CourseActivityProps) {
  // Sorting works in place, so a copy keeps the caller's list in its order. The largest comes
  // first: 500, 2000 and 1000 become 2000, 1000 and 500, and unions[0] supplies the amount in the
  // row.
  const unions = [...(props.unionDisCountData ?? [])].sort((a, b) => b.max_discount_price - a.max_discount_price);
  const services = courseData?.service ?? [];

  // The id is passed in because courseData may be absent; the row that calls this is drawn only
  // when it is there.
  const showUnions = (courseId: number) =>
    showBottomModal(
      <BottomListModalView
        isTall
        title="联报"
        data={unions}
        renderItem={(union) => <UnionBuyItem key={union.id} data={union} courseId={courseId} />}
      />,
    );
  const showPackages = () =>
    showBottomModal(
      <BottomListModalView
        isTall
        title="课程包"
        data={packageData}
        renderItem={(item) => <CoursePackageEntranceItem key={item.id} data={item} />}
      />,
    );
  // The conditions are real booleans, since a bare 0 from a length or from is_discount would be
  // drawn as text outside a Text, which React Native refuses. For goods, courseData?.isBuy() is
  // undefined, so their coupons are shown.
  return (
    <>
      {courseData && unions.length > 0 && Boolean(courseData.is_discount) && (
        <RightArrowContainer style={styles.row} onPress={() => showUnions(courseData.id)}>
          <Picture source={globalImages.module_course_ic_union_discount} style={styles.union} />
          <Text numberOfLines={1} style={styles.text}>
            本课程参与联报活动，最高立减
          </Text>
          <PriceView price={unions[0].max_discount_price} isNeedShowFree={false} color={TEXT} style={styles.price} />
          <Text style={styles.text}> !</Text>
        </RightArrowContainer>
      )}
      {packageData.length > 0 && (
        <RightArrowContainer style={styles.row} onPress={showPackages}>
          <PackageTag />
          <Text numberOfLines={1} style={styles.text}>
            本课程参与课程包活动，一起报名更优惠
          </Text>
        </RightArrowContainer>
      )}
      {couponData.length > 0 && !courseData?.isBuy() && <CouponCard coupons={couponData} />}
      {services.length > 0 && (
        <RightArrowContainer style={styles.row} onPress={() => showServiceAlert(services)}>
          <Text style={styles.title}>服务</Text>
          <View style={styles.services}>
            {services.map((service, i) => (
              <SimpleServiceItem key={i} data={service} />
            ))}
          </View>
        </RightArrowContainer>
      )}
    </>
  );
}

/**
 * Stands below the component that uses it, which works because it is read only when drawing, after
 * the module has loaded.
 */
const TEXT = globalColors.titleColor;

/**
 * A long text shrinks, so the amount after it stays in view. The services are cut to a height of
 * 20: those that wrap to a second line are hidden in the row but still handed to showServiceAlert.
 */
const styles = StyleSheet.create({
  row: { marginTop: 8, height: 44, paddingHorizontal: 15, backgroundColor: 'white' },
  union: { width: 32, height: 17, marginRight: 8 },
  text: { flexShrink: 1, fontSize: 13, color: TEXT },
  price: { fontSize: 13 },
  title: { marginRight: 12, fontSize: 13, color: globalColors.supportColor },
  services: { flex: 1, height: 20, flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, overflow: 'hidden' },
});
