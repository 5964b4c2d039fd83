import { ImageExt, StyleSheet, Text } from '@common/ui';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { TeacherInfoBean } from '../bean/teacherRecords';

interface TeacherInfoViewProps {
  data: TeacherInfoBean;
  /** Who teaches for lesson hours tells also what is 0. */
  isPeriods: boolean;
  /** Stands between the facts. */
  divider?: string;
  /** At the end of the name's line. */
  children?: ReactNode;
}

export function TeacherInfoView({ data, isPeriods, divider = '  ', children }: TeacherInfoViewProps) {
  const { avatar, teacher_name, real_name, level_name, sex, age, teach_age, tag_content } = data;
  const isBookable = level_name !== '' || isPeriods;
  const facts = [
    isBookable && (sex === 0 ? '男' : '女'),
    (age !== 0 || isPeriods) && `${age}岁`,
    isBookable && `${teach_age}年教龄`,
  ];
  return (
    <View style={styles.card}>
      <ImageExt source={{ uri: avatar }} style={styles.avatar} />
      <View style={globalStyles.flex}>
        <View style={globalStyles.rowItemCenter}>
          <Text accessibilityRole="header" numberOfLines={2} style={styles.name}>
            {teacher_name || real_name}
          </Text>
          <Text style={styles.level}>{level_name}</Text>
          {children}
        </View>
        <Text style={styles.facts}>{facts.filter(Boolean).join(divider)}</Text>
        <View style={styles.tags}>
          {tag_content.map((tag) => (
            <Text key={tag} numberOfLines={1} style={styles.tag}>
              {tag}
            </Text>
          ))}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 25, paddingLeft: 30, paddingRight: 15, flexDirection: 'row' },
  avatar: { width: 82, height: 82, marginRight: 10, borderRadius: 41 },
  name: { flexShrink: 1, fontSize: 16, color: '#333333' },
  level: { flexShrink: 0, maxWidth: '40%', marginHorizontal: 8, fontSize: 12, color: '#e74d3d' },
  facts: { marginTop: 11, fontSize: 13, color: '#b7b7b7' },
  tags: { marginTop: 8, flexDirection: 'row', columnGap: 10, overflow: 'hidden' },
  tag: {
    flexShrink: 0,
    height: 22,
    paddingHorizontal: 10,
    borderRadius: 11,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 22,
    color: globalColors.mainColor,
    backgroundColor: globalColors.mainColorLight1,
  },
});
