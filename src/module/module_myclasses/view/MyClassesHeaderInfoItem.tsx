/*
 * Draws the head of a class: its name, its head teacher, two lines of facts and, if there is one,
 * a link to the timetable picture. The bean gives the times as finished texts, and `Facts` leaves
 * out empty ones, so the head does not check them itself.
 */
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { Fragment } from 'react';
import { View } from 'react-native';
import type { MyClassDetailBean } from '../bean/MyClassesBean';
import { dividerStyle } from './MyClassesComponent';

export function MyClassesHeaderInfoItem({ data }: { data: MyClassDetailBean }) {
  // An empty address leaves the whole link out. Otherwise the picture viewer gets a list of one,
  // opened at index 0.
  const { schedule_image: url } = data;
  return (
    <View style={styles.block}>
      <Text accessibilityRole="header" style={styles.name}>
        {data.class_name}
      </Text>
      <Text style={styles.text}>{`班主任：${data.head_teacher_name}`}</Text>
      <Facts texts={[`共${data.course_num}门课程`, data.course_classify_name, data.grade_name]} />
      <Facts texts={[data.getJoinTime(), data.getValidTime()]} />
      {url !== '' && (
        <Touchable
          hitSlop={10}
          style={styles.schedule}
          onPress={() => globalRouter.push('bigImage', { images: [{ url }], index: 0 })}
        >
          <Text style={styles.link}>班级课表</Text>
          <Picture source={globalImages.module_myclasses_icon_class_right_hover} style={styles.arrow} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * Empty texts are dropped before the index is counted, so a divider stands only between two texts:
 * `['共3门课程', '', '高一']` gives two texts and one divider.
 */
const Facts = ({ texts }: { texts: string[] }) => (
  <View style={styles.facts}>
    {texts.filter(Boolean).map((text, index) => (
      <Fragment key={text}>
        {index > 0 && <View style={dividerStyle} />}
        <Text style={styles.text}>{text}</Text>
      </Fragment>
    ))}
  </View>
);

const styles = StyleSheet.create({
  block: { padding: 15, rowGap: 8, backgroundColor: 'white' },
  name: { fontSize: 17, lineHeight: 24, fontWeight: 'bold', color: globalColors.titleColor },
  text: { fontSize: 13, color: globalColors.supportColor },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  schedule: { alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center' },
  link: { fontSize: 13, color: globalColors.mainColor },
  arrow: { width: 6, height: 10, marginLeft: 5 },
});
