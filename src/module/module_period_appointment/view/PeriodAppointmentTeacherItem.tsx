/*
 * Draws one row of the list of teachers and opens the teacher's page when it is pressed. The data
 * may lack fields, so the row reads from a mapped record and not from the data itself.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import { GradientView, ImageExt, StyleSheet, Text, Touchable } from '@common/ui';
import { View } from 'react-native';
import { InviteTeacherItemBean } from '../bean/inviteRecords';

/** A teacher whose lessons are paid by lesson hours. */
export function PeriodAppointmentTeacherItem({ data }: { data: Partial<InviteTeacherItemBean> }) {
  const { teacher_id, avatar, teacher_name, introduction, real_teach_age, invite } = mapRecord(
    InviteTeacherItemBean,
    data,
  );
  // The introduction is cut at its first line break and gets dots even when there was no second
  // line; an empty one leaves the line blank.
  return (
    <Touchable style={styles.row} onPress={() => globalRouter.push('PeriodsTeacherDetail', { teacher_id })}>
      <ImageExt source={{ uri: avatar }} style={styles.avatar} />
      <View style={styles.body}>
        <Text numberOfLines={1} style={styles.name}>
          {teacher_name}
        </Text>
        <Text numberOfLines={1} style={styles.text}>
          {introduction && `${introduction.split('\n')[0]}...`}
        </Text>
        <View style={globalStyles.rowItemCenter}>
          <Text style={styles.text}>{real_teach_age}年教龄</Text>
          <View style={styles.line} />
          <Text style={styles.text}>{invite}次约课</Text>
        </View>
      </View>
      <GradientView colors={['#FF7A45', globalColors.mainColor]} angle={90} style={styles.badge}>
        <Text style={styles.badgeText}>约课</Text>
      </GradientView>
    </Touchable>
  );
}

/**
 * The body takes the width that the avatar and the badge leave, so a long name is cut to its one
 * line instead of pushing the badge out. The radii of 30 and 13 are half the heights, which makes
 * the avatar a circle and rounds the badge's ends.
 */
const styles = StyleSheet.create({
  row: { padding: 15, flexDirection: 'row', alignItems: 'flex-end', backgroundColor: 'white' },
  avatar: { width: 60, height: 60, marginRight: 12, borderRadius: 30 },
  body: { flex: 1, rowGap: 6 },
  name: { fontSize: 16, fontWeight: 'bold', color: globalColors.titleColor },
  text: { fontSize: 12, color: globalColors.supportColor },
  line: { width: 1, height: 10, marginHorizontal: 8, backgroundColor: globalColors.splitLineDark },
  badge: { height: 26, marginLeft: 12, paddingHorizontal: 16, borderRadius: 13, justifyContent: 'center' },
  badgeText: { fontSize: 12, color: 'white' },
});
