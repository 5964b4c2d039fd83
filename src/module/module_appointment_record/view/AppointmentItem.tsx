/*
 * Draws a teacher as a row with picture, name, sex and years of teaching, and leads to the page
 * where a lesson is planned. The row keeps no state: what it shows comes from `data`, and a sex
 * without an entry in AppointmentSex leaves its place blank.
 */
import { Button, ImageExt, StyleSheet, Text } from '@common/ui';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { AppointmentConcernEnum, AppointmentSex } from '../enum/AppointmentEnums';

interface AppointmentTeacher {
  teacher_id: number;
  real_name: string;
  avatar: string;
  /** An `AppointmentSexEnum`. */
  sex: number;
  /** Years of teaching. */
  teach_age: number;
  /**
   * Goes through Number() before the comparison, so "1" and 1 mean the same.
   */
  is_collect: number;
}

/** A teacher whose one-to-one lessons can be booked. */
export const AppointmentItem = ({ data, style }: { data: AppointmentTeacher; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.row, style]}>
    <ImageExt source={{ uri: data.avatar }} style={styles.avatar} />
    <View style={globalStyles.flex}>
      <View style={globalStyles.rowItemCenter}>
        <Text numberOfLines={1} style={styles.name}>
          {data.real_name}
        </Text>
        {Number(data.is_collect) === AppointmentConcernEnum.CONCERN && <Text style={styles.followed}>已关注</Text>}
      </View>
      <Text style={styles.about}>{`${AppointmentSex[data.sex] ?? ''}   ${data.teach_age}年教龄`}</Text>
    </View>
    <Button
      size="small"
      style={styles.button}
      fontStyle={styles.buttonText}
      onPress={() => {
        // The modal is closed before the push, and the plan page gets the teacher's id as `id`.
        closeModal();
        globalRouter.push('appointment_plan', { id: data.teacher_id });
      }}
    >
      预约
    </Button>
  </View>
);

/**
 * A long name shrinks and is cut to one line, while the followed mark beside it keeps its full
 * width.
 */
const styles = StyleSheet.create({
  row: { padding: 15, flexDirection: 'row', alignItems: 'center', backgroundColor: 'white' },
  avatar: { width: 40, height: 40, marginRight: 12, borderRadius: 20 },
  name: { flexShrink: 1, fontSize: 15, color: globalColors.titleColor },
  followed: { flexShrink: 0, marginLeft: 8, fontSize: 12, color: '#EA7A2F' },
  about: { marginTop: 6, fontSize: 12, color: globalColors.supportColor },
  button: { marginLeft: 12, borderWidth: 0, backgroundColor: globalColors.mainColorLight08 },
  buttonText: { color: globalColors.mainColor },
});
