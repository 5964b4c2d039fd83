import { schoolTime } from '@common/helper/value/date';
import { pressedByEnter, StyleSheet, Text, Touchable } from '@common/ui';
import { View } from 'react-native';
import type { BookingInfo, LessonSlot } from '../bean/appointmentRecords';
import { weekdayName } from '../store/weekTime';

interface AppointmentConfirmProps {
  slot: LessonSlot;
  info: BookingInfo;
  submit(): void;
}

/** What is about to be booked. */
export function AppointmentConfirm({ slot: { start_play }, info, submit }: AppointmentConfirmProps) {
  const [day, time] = schoolTime(start_play, 'yyyy-MM-dd hh:mm').split(' ');
  return (
    <View style={styles.card}>
      <Text accessibilityRole="header" style={styles.title}>
        预约确认
      </Text>
      <View style={styles.line}>
        <Text numberOfLines={1} style={[styles.text, globalStyles.flex]}>{`预约老师：${info.teacher_name ?? ''}`}</Text>
        <Text style={styles.text}>{`价格：${info.section_price ?? ''}`}</Text>
      </View>
      <Text style={styles.text}>{`预约时间：${day.replaceAll('-', '.')} (${weekdayName(day)}) ${time}`}</Text>
      <Touchable {...pressedByEnter} style={styles.button} onPress={submit}>
        <Text style={styles.buttonText}>确认</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: 300, paddingTop: 20, alignSelf: 'center', borderRadius: 10, backgroundColor: 'white' },
  title: { marginBottom: 18, fontSize: 17, fontWeight: 'bold', textAlign: 'center', color: globalColors.titleColor },
  line: { marginBottom: 12, flexDirection: 'row', columnGap: 10 },
  text: { marginHorizontal: 20, fontSize: 14, color: globalColors.contentColor },
  button: {
    height: 48,
    marginTop: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 0.5,
    borderColor: globalColors.splitLine,
  },
  buttonText: { fontSize: 16, color: globalColors.mainColor },
});
