/*
 * Lets the user pick a day and a slot of one teacher and book it. The store holds the day, the
 * slot and the notice; a new day remounts the loader, which fetches through the store and hands
 * the reply back to it. A booking goes from the footer button to store.ensure, from there to the
 * confirmation, and only then to store.downOrder.
 */
import { usePageStore } from '@common/helper/page/usePageStore';
import { schoolTime } from '@common/helper/value/date';
import type { ScreenProps } from '@common/navigation/routes';
import { StyleSheet, Text } from '@common/ui';
import { FooterButton } from '@common/view/bar/FooterButton';
import { HeaderView } from '@common/view/header/HeaderView';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import type { BookingInfo, LessonSlot } from '../bean/appointmentRecords';
import { PlanStore } from '../store/PlanStore';
import { AppointmentConfirm } from '../view/AppointmentConfirm';
import { DayStrip } from '../view/DayStrip';
import { SlotGrid } from '../view/SlotGrid';
import { TeacherItem } from '../view/TeacherItem';

/** When a teacher can be booked for a one-to-one lesson. */
export const AppointmentPlanScreen = observer((screen: ScreenProps<'appointment_plan'>) => {
  const store = usePageStore(() => new PlanStore(screen));
  // The chosen slot lives in the store and not in the grid, so it outlasts a change of day: 19:00
  // on Wednesday stays chosen while Friday is shown. Any notice, even an empty text, hides the
  // choice and the button, because the check below is for undefined.
  const { oto_course: slot, notice } = store;

  // Uses the slot that ensure passes in and not `slot` from the render, so that the confirmation
  // and the order are about the same lesson.
  const ask = (chosen: LessonSlot, info: BookingInfo) => {
    // Must not run before showModal has returned, since `close` has no value until then. It is
    // meant for a press in the dialog, which comes later.
    const submit = () => {
      close();
      store.downOrder(chosen, info);
    };
    const close = showModal(<AppointmentConfirm slot={chosen} info={info} submit={submit} />);
  };

  return wrapWithBottomSafe(
    <>
      <HeaderView title={'appointment_detail'.itn()} />
      <TeacherItem id={store.teacher_id} teacher={store.teacher} />
      <View style={styles.caption}>
        <View style={styles.marker} />
        <Text style={styles.title}>选择时间</Text>
        <Text style={styles.zone}>（北京时间）</Text>
      </View>
      <DayStrip days={store.weekTime} chosen={store.isSelect} onPress={(day) => store.setSelectTime(day)} />
      {/* The slots of one day never stand under another. */}
      <LoadDataContainerView
        key={store.isSelect}
        enableRefresh
        onFetch={() => store.requestInfo()}
        onLoadSuccess={(reply) => store.setPlan(reply)}
      >
        <SlotGrid store={store} />
      </LoadDataContainerView>
      {notice === undefined && (
        <>
          {slot && (
            <Text style={styles.choice}>
              您已选择：
              <Text style={styles.chosen}>
                {`${store.teacher.teacher_name}${schoolTime(slot.start_play, 'yyyy.MM.dd hh:mm')}`}
              </Text>
              {' 的课程'}
            </Text>
          )}
          <FooterButton
            title={store.booking.notice ?? '立即预约'}
            isBusy={store.booking.isRunning || store.asking.isRunning}
            onSubmit={() => store.ensure(ask)}
          />
        </>
      )}
    </>,
  );
});

const styles = StyleSheet.create({
  caption: { height: 44, marginTop: 10, flexDirection: 'row', alignItems: 'center', backgroundColor: 'white' },
  marker: { width: 3, height: 14, marginLeft: 15, marginRight: 8, backgroundColor: globalColors.mainColor },
  title: { fontSize: 15, fontWeight: 'bold', color: globalColors.titleColor },
  zone: { fontSize: 12, color: globalColors.supportColor },
  choice: { padding: 15, fontSize: 13, color: globalColors.contentColor, backgroundColor: 'white' },
  chosen: { color: globalColors.mainColor },
});
