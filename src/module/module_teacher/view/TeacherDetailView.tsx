import { StyleSheet, Text } from '@common/ui';
import { ScrollView, View } from 'react-native';
import type { TeacherAttribute } from '../bean/teacherRecords';

/** What the school tells of a teacher. */
export const TeacherDetailView = ({ data }: { data: TeacherAttribute[] }) => (
  <ScrollView contentContainerStyle={styles.list}>
    {data.map(({ attr_name, attr_value }, index) => (
      <View key={index} style={index < data.length - 1 && styles.line}>
        <Text style={styles.name}>{attr_name}</Text>
        <Text style={styles.value}>{attr_value?.[0]?.attr_value_name}</Text>
      </View>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  list: { paddingHorizontal: 15 },
  line: { borderBottomWidth: 1, borderColor: '#eee' },
  name: { marginTop: 20, fontSize: 12, color: '#b7b7b7' },
  value: { marginVertical: 13, fontSize: 14, lineHeight: 21, color: '#20242a' },
});
