import { mapRecord } from '@common/helper/load/mapRecord';
import { isIOS } from '@common/style/device';
import { ImageExt, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TeacherRowBean } from '../bean/TeacherRowBean';

interface TeacherItemProps {
  data: Partial<TeacherRowBean>;
  style?: StyleProp<ViewStyle>;
}

export const TeacherItem = observer(({ data, style }: TeacherItemProps) => {
  const teacher = mapRecord(TeacherRowBean, data);
  const name = teacher.real_name || teacher.teacher_name;
  const level = teacher.level || teacher.level_name;
  const teachesOneToOne = (level && globalStore.configStore.getSwitch('oto')) || teacher.is_invite_teacher === 1;
  return (
    <Touchable style={[styles.row, style]} onPress={() => globalRouter.push('teacherDetail', { id: teacher.getId() })}>
      <View>
        <ImageExt source={{ uri: teacher.photo }} style={styles.photo} />
        {teachesOneToOne && <Picture source={globalImages.module_teacher_ic_oto} style={styles.badge} />}
      </View>
      <View style={styles.right}>
        <View style={globalStyles.rowItemCenter}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          {Boolean(level) && (
            <Text numberOfLines={1} style={styles.level}>
              {level}
            </Text>
          )}
        </View>
        <Text style={styles.motto}>{teacher.marketing_language}</Text>
        <Text numberOfLines={2} style={styles.introduction}>
          {isIOS() ? firstLines(teacher.introduction) : teacher.introduction}
        </Text>
      </View>
    </Touchable>
  );
});

/** iOS leaves out the dots when a line break ends the text in sight. */
function firstLines(text: string): string {
  const lines = text.split('\n');
  return lines.length < 2 ? text : `${lines[0]}\n${lines[1]}...`;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 15, paddingHorizontal: 18, backgroundColor: 'white' },
  photo: { width: 92, height: 137, borderRadius: 5, borderWidth: 1, borderColor: '#f3f3f3' },
  badge: { position: 'absolute', top: 0, right: 0, width: 31, height: 16 },
  right: { flex: 1, marginLeft: 10 },
  name: { flexShrink: 1, fontSize: 15, fontWeight: 'bold', color: globalColors.titleColor },
  level: {
    flexShrink: 0,
    maxWidth: '60%',
    marginLeft: 8,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: '#c69c41',
    fontSize: 12,
    color: '#c69c41',
  },
  motto: { marginTop: 10, marginBottom: 13, fontSize: 13, color: globalColors.contentColor },
  introduction: { fontSize: 13, lineHeight: 15, color: globalColors.supportColor },
});
