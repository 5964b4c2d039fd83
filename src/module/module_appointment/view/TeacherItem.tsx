import { Button, ImageExt, StyleSheet, Text } from '@common/ui';
import { AppointmentSex } from '@feature/appointment_record/enum/AppointmentEnums';
import { View } from 'react-native';
import type { TeacherItemBean } from '../bean/appointmentRecords';

/** Whose slots are shown. */
export const TeacherItem = ({ id, teacher }: { id: number; teacher: TeacherItemBean }) => (
  <View style={styles.row}>
    <ImageExt source={{ uri: teacher.avatar }} style={styles.avatar} />
    <View style={globalStyles.flex}>
      <Text numberOfLines={1} style={styles.name}>
        {teacher.teacher_name}
      </Text>
      <Text style={styles.about}>
        {teacher.id > 0 && `${AppointmentSex[teacher.sex] ?? ''}  ${teacher.teach_age}年教龄`}
      </Text>
    </View>
    <Button type="ghost" size="small" onPress={() => globalRouter.push('teacherDetail', { id })}>
      查看详情
    </Button>
  </View>
);

const styles = StyleSheet.create({
  row: { padding: 15, flexDirection: 'row', alignItems: 'center', columnGap: 12, backgroundColor: 'white' },
  avatar: { width: 48, height: 48, borderRadius: 24 },
  name: { fontSize: 16, fontWeight: 'bold', color: globalColors.titleColor },
  about: { marginTop: 6, fontSize: 12, color: globalColors.supportColor },
});
