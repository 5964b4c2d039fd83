import { schoolTime } from '@common/helper/value/date';
import { StyleSheet, Text, Touchable } from '@common/ui';
import { EmptyStateView } from '@common/view/state/EmptyStateView';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { InviteStatus } from '../bean/appointmentRecords';
import { isFree, type PlanStore } from '../store/PlanStore';

const states = {
  [InviteStatus.OPEN]: '可预约',
  [InviteStatus.FREE]: '可预约',
  [InviteStatus.FULL]: '已约满',
  [InviteStatus.BOOKED]: '已预约',
  [InviteStatus.EXPIRED]: '已过期',
};

/** The lessons of the chosen day, or why there are none. */
export const SlotGrid = observer(({ store }: { store: PlanStore }) => {
  const { times, notice, oto_course, login } = store;
  if (notice !== undefined || times.length === 0) return <EmptyStateView emptyText={notice} />;
  return (
    <View style={styles.grid}>
      {times.map((slot) => {
        const { oto_course_id, start_play, invite_status } = slot;
        const isChosen = oto_course_id === oto_course?.oto_course_id;
        const isHidden = invite_status === InviteStatus.EXPIRED && !login;
        return (
          <Touchable
            key={oto_course_id}
            aria-selected={isChosen}
            clickEnable={isFree(slot)}
            style={[styles.slot, isChosen && styles.chosen]}
            onPress={() => store.setOtoCourse(slot)}
          >
            <Text style={styles.time}>{schoolTime(start_play, 'hh:mm')}</Text>
            <Text
              style={[
                styles.state,
                isFree(slot) && styles.free,
                invite_status === InviteStatus.BOOKED && styles.booked,
              ]}
            >
              {isHidden ? '' : states[invite_status]}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
});

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', backgroundColor: 'white' },
  slot: { width: '25%', height: 64, alignItems: 'center', justifyContent: 'center', rowGap: 6 },
  chosen: { backgroundColor: '#F0F0F0' },
  time: { fontSize: 16, color: globalColors.titleColor },
  state: { fontSize: 12, color: globalColors.supportColor },
  free: { color: globalColors.mainColor },
  booked: { color: globalColors.redPoint },
});
