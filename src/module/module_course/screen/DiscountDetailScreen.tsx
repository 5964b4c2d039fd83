/*
 * Shows an offer of several courses bought together: its period and rules, the current course,
 * then the required and the optional ones. The screen builds a DiscountDetailStore from the two
 * ids in the route and fills it with the replies. Discount observes that store, and the rows, the
 * bottom bar and the sheet that the bar opens are all given the same one, so they work on shared
 * state.
 */
import { COURSEDETAILKEY } from '@common/event/eventNames';
import { usePageStore } from '@common/helper/page/usePageStore';
import { schoolTime } from '@common/helper/value/date';
import type { ScreenProps } from '@common/navigation/routes';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { TitleContainer } from '@common/view/detail/TitleContainer';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { observer } from 'mobx-react-lite';
import { ScrollView, View } from 'react-native';
import { DiscountDetailStore } from '../store/DiscountDetailStore';
import { DiscountBottomBar } from '../view/discount/DiscountBottomBar';
import { DiscountCourseRow } from '../view/discount/DiscountCourseRow';
import { DiscountSheet } from '../view/discount/DiscountSheet';

/** Several courses that cost less together. */
export function DiscountDetailScreen(screen: ScreenProps<'discountDetail'>) {
  const store = usePageStore(() => {
    // An id missing from the route becomes 0, so the store gets two numbers in any case.
    const { course_id = 0, discount_id = 0 } = globalRouter.getParams(screen);
    return new DiscountDetailStore(course_id, discount_id);
  });
  return wrapWithBottomSafe(
    <>
      <HeaderView title={'discountDetail'.itn()} />
      <LoadDataContainerView
        refreshKeys={COURSEDETAILKEY}
        onFetch={() => store.loadData()}
        onLoadSuccess={(replies) => store.onLoadSuccess(replies)}
      >
        <Discount store={store} />
      </LoadDataContainerView>
    </>,
  );
}

/**
 * Kept apart from DiscountDetailScreen, which is not an observer: the store has to be read in here
 * for its changes to redraw the page.
 */
const Discount = observer(({ store }: { store: DiscountDetailStore }) => {
  const { discountDetail, courseList, course } = store;
  const { start_time, end_time, rule, introduction } = discountDetail;
  // Picks the rows of one section in the order of courseList. With is_required values 1, 0, 1,
  // coursesWith(1) gives the first and third course and coursesWith(0) the second. The comparison
  // is strict, so a course with another value, or with the string '1', would appear in neither.
  const coursesWith = (wanted: number) =>
    courseList
      .filter(({ is_required }) => is_required === wanted)
      .map((data) => <DiscountCourseRow key={data.id} data={data} store={store} />);
  // The head appears if there is a period or a rule. With a rule alone the first Text stays empty,
  // but it must remain: it is what keeps the rule link at the right edge under space-between. The
  // required section depends on the store, while the optional one is drawn even without courses.
  return (
    <>
      <ScrollView>
        {(start_time > 0 || rule !== '') && (
          <View style={styles.head}>
            <Text style={styles.time}>{start_time > 0 && periodOf(start_time, end_time)}</Text>
            {rule !== '' && (
              <Touchable hitSlop={10} style={styles.rules} onPress={() => void showAlert(rule, '活动规则')}>
                <Picture source={globalImages.module_course_question} style={styles.question} />
                <Text style={styles.time}>活动规则</Text>
              </Touchable>
            )}
          </View>
        )}
        <TitleContainer title="当前课程">
          <Text numberOfLines={1} style={styles.course}>
            {course.title}
          </Text>
        </TitleContainer>
        {store.isHasRequiredCourses && (
          <TitleContainer title="必选课程" contentStyle={styles.courses}>
            {coursesWith(1)}
          </TitleContainer>
        )}
        <TitleContainer title="可选课程" contentStyle={styles.courses}>
          {coursesWith(0)}
        </TitleContainer>
      </ScrollView>
      {introduction !== '' && <Text style={styles.introduction}>{introduction}</Text>}
      <DiscountBottomBar store={store} onToggle={() => void showBottomModal(<DiscountSheet store={store} />)} />
    </>
  );
});

/**
 * Called only when start_time is above 0; that one check decides for both ends of the period.
 */
const periodOf = (start: number, end: number) =>
  [start, end].map((moment) => schoolTime(moment, 'yyyy/MM/dd hh:mm')).join(' - ');

const styles = StyleSheet.create({
  head: {
    padding: 15,
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    backgroundColor: 'white',
  },
  time: { fontSize: 13, color: globalColors.contentColor },
  rules: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  question: { width: 14, height: 14 },
  courses: { marginTop: 5 },
  course: { fontSize: 14, color: globalColors.titleColor },
  introduction: { paddingHorizontal: 15, fontSize: 12, lineHeight: 30, color: '#C77C1E', backgroundColor: '#FFF8E6' },
});
