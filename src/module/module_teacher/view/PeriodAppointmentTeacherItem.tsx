import { formatTime } from '@common/helper/value/date';
import { ImageExt, StyleSheet, Text } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import type { HourComment } from '../bean/teacherRecords';

/** What a student says of a lesson that was paid by lesson hours. */
export const PeriodAppointmentTeacherItem = observer(({ data }: { data: HourComment }) => {
  const { configStore } = globalStore;
  const lesson = [configStore.getSwitch('grade') && data.name, configStore.getSwitch('classify') && data.classify_name];
  return (
    <View style={styles.row}>
      <ImageExt source={{ uri: data.avatar }} style={styles.avatar} />
      <View style={styles.body}>
        <Text style={styles.name}>{data.nickname}</Text>
        <Text style={styles.time}>{formatTime(Number(data.s_created_at), 'yyyy/MM/dd hh:mm:ss')}</Text>
        <Text style={styles.text}>{data.s_remark}</Text>
        <Text style={styles.lesson}>
          {data.course_time}
          <Text style={styles.small}>的</Text>
          {[...lesson, data.sub_name].filter(Boolean).join('-')}
          <Text style={styles.small}>约课</Text>
        </Text>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { marginBottom: 22, paddingHorizontal: 16, flexDirection: 'row' },
  avatar: { width: 36, height: 36, marginRight: 12, borderRadius: 18 },
  body: { flex: 1, borderBottomWidth: 1, borderColor: '#E4E5E5' },
  name: { marginBottom: 2, fontSize: 14, fontWeight: 'bold', color: '#303336' },
  time: { marginBottom: 13, fontSize: 12, color: '#999999' },
  text: { marginBottom: 12, fontSize: 16, lineHeight: 23, color: '#333333' },
  lesson: { marginBottom: 14, fontSize: 12, color: globalColors.mainColor },
  small: { color: '#999999' },
});
