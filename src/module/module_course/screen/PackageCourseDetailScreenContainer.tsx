/*
 * Shows a package of courses with its price, services, contents and a button to buy it, or a
 * notice when it is off the shelf. The reply is mapped to a PackageCourseDetailBean and kept in
 * state, and the rest of the page is derived from that one value. getState turns it into a buying
 * state, which picks the text of the button and decides whether it can be pressed; a press hands
 * the same bean to buyPackage.
 */
import { isOffShelf, PackageCourseBuyState, PackageCourseBuyStateText } from '@common/enum/CourseStatus';
import { COURSEDETAILKEY } from '@common/event/eventNames';
import { mapRecord } from '@common/helper/load/mapRecord';
import type { ScreenProps } from '@common/navigation/routes';
import { orGone } from '@common/network/failures';
import { Picture, RichText, StyleSheet, Text } from '@common/ui';
import { FooterButton } from '@common/view/bar/FooterButton';
import { RightArrowContainer } from '@common/view/detail/RightArrowContainer';
import { TitleContainer } from '@common/view/detail/TitleContainer';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { ShareButton } from '@common/view/share/ShareButton';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { CourseApi } from '../api/CourseApi';
import { PackageCourseDetailBean } from '../bean/packageBeans';
import { buyPackage, getState } from '../store/packageCourseBuying';
import { showServiceAlert } from '../view/activity/services';
import { EmptyPageView } from '../view/detail/EmptyPageView';
import { PackageHead, packageStyles } from '../view/package/PackageHead';
import { PackageIncludeCourseItem } from '../view/package/PackageIncludeCourseItem';

/**
 * Tells the share button what kind of thing the id belongs to.
 */
const COURSE_PACKAGE = 7;

/** Several courses for one price. */
export function PackageCourseDetailScreenContainer(screen: ScreenProps<'packageCourseDetail'>) {
  // A missing id becomes 0, and that 0 is requested and given to the share button like any other
  // id.
  const { id = 0 } = globalRouter.getParams(screen);
  // Starts as an empty bean instead of null, because the code below reads fields such as
  // data.status, and getState is called, before a reply has come. The function form creates that
  // bean only on the first render.
  const [data, setData] = useState(() => new PackageCourseDetailBean());
  // Worked out on each render and not stored, so it cannot fall behind data after a reload. In any
  // state other than BUY the button is disabled and faded to half opacity, with its text telling
  // the state.
  const state = getState(data);
  // The header stays outside the loading container, so it is there whatever becomes of the
  // request. Inside, the status is checked first, and an off-shelf package shows neither its
  // contents nor the button. The service row needs at least one service, since its text is made of
  // their names: A and B give "服务  A · B".
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'packageCourseDetail'.itn()} rightView={<ShareButton id={id} type={COURSE_PACKAGE} />} />
      <LoadDataContainerView
        refreshKeys={COURSEDETAILKEY}
        onFetch={() => orGone(CourseApi.packageCourseDetail(id), '课程包不存在')}
        onLoadSuccess={(reply) => setData(mapRecord(PackageCourseDetailBean, reply))}
      >
        {isOffShelf(data.status) ? (
          <EmptyPageView title="课程包" onPress={() => globalRouter.push('coursePackage')} />
        ) : (
          <>
            <ScrollView>
              <PackageHead
                cover={data.cover_img}
                price={data.price}
                formerPrice={data.sale_money}
                sales={`${data.sales_num}人报名`}
              >
                <Text accessibilityRole="header" style={packageStyles.name}>
                  {data.package_name}
                </Text>
                <View style={styles.badge}>
                  <Picture source={globalImages.module_course_ic_package_course} style={styles.icon} />
                  <Text style={packageStyles.text}>{`包含${data.course_total}门课程`}</Text>
                </View>
              </PackageHead>
              {data.course_service.length > 0 && (
                <RightArrowContainer style={styles.services} onPress={() => showServiceAlert(data.course_service)}>
                  <Text numberOfLines={1} style={[packageStyles.text, globalStyles.flex]}>
                    {`服务  ${data.course_service.map(({ name }) => name).join(' · ')}`}
                  </Text>
                </RightArrowContainer>
              )}
              <TitleContainer title="包含课程" note="（已报名课程无需重复付费）" contentStyle={styles.courses}>
                {data.package_course_items.map((course) => (
                  <PackageIncludeCourseItem key={course.course_id} data={course} />
                ))}
              </TitleContainer>
              <TitleContainer title="课程详情">
                <RichText nodes={data.detail} htmlBackgroundColor="white" imgIsNeedPreview />
              </TitleContainer>
            </ScrollView>
            <FooterButton
              title={PackageCourseBuyStateText[state]}
              btnProps={{ disabled: state !== PackageCourseBuyState.BUY }}
              buttonStyle={state !== PackageCourseBuyState.BUY && styles.disabled}
              onSubmit={() => buyPackage(data)}
            />
          </>
        )}
      </LoadDataContainerView>
    </>,
  );
}

/**
 * alignSelf keeps the badge as wide as its content where it would otherwise stretch across the
 * head, and a radius of 12, half its height of 24, makes the ends round.
 */
const styles = StyleSheet.create({
  badge: {
    height: 24,
    paddingHorizontal: 8,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    borderRadius: 12,
    backgroundColor: '#FFF3EA',
  },
  icon: { width: 14, height: 14, marginRight: 5 },
  services: { marginTop: 10, height: 44, paddingHorizontal: 15, backgroundColor: 'white' },
  courses: { marginTop: 0 },
  disabled: { opacity: 0.5 },
});
