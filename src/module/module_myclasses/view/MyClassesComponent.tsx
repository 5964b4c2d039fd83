/*
 * Draws one class as a card with its cover, state, number of courses and valid time, and opens the
 * class on a press. The partial record is first made a `MyClassesBean`, whose methods then give
 * the state and the time. The divider is exported because `MyClassesHeaderInfoItem` separates its
 * facts with the same one.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import { ImageExt, StyleSheet, Text, Touchable } from '@common/ui';
import { View } from 'react-native';
import { MyClassesBean } from '../bean/MyClassesBean';

/** A class of the student's own. */
export function MyClassesComponent({ data }: { data: Partial<MyClassesBean> }) {
  // A plain record has no `isDone` or `getValidTime`; the mapped one does.
  const own = mapRecord(MyClassesBean, data);
  // The class is opened by its `class_id`, which the next page receives as `id`. `dividerStyle`
  // and `styles` are declared further down; that works because they are read only when drawing,
  // after the module has run through.
  return (
    <Touchable style={styles.card} onPress={() => globalRouter.push('myClassDetail', { id: own.class_id })}>
      <View>
        <ImageExt
          source={{ uri: own.cover_image }}
          errorSource={globalImages.module_common_empty}
          style={styles.cover}
        />
        <Text style={[styles.state, own.isDone() && styles.done]}>{own.isDone() ? '已结业' : '上课中'}</Text>
      </View>
      <View style={styles.facts}>
        <Text numberOfLines={2} style={styles.name}>
          {own.class_name}
        </Text>
        <View style={globalStyles.rowItemCenter}>
          <Text style={styles.text}>{`${own.courseNum}门课`}</Text>
          <View style={dividerStyle} />
          <Text style={styles.text}>{own.getValidTime()}</Text>
        </View>
      </View>
    </Touchable>
  );
}

/** Between two facts on one line. */
export const dividerStyle = { width: 1, height: 10, marginHorizontal: 8, backgroundColor: globalColors.splitLineDark };

/**
 * `state` lies over the top left corner of the cover and repeats its radius of 4 there. `done`
 * comes after `state` in the style list, so its background replaces the main colour.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: 10,
    marginHorizontal: 15,
    padding: 12,
    flexDirection: 'row',
    borderRadius: 8,
    backgroundColor: 'white',
  },
  cover: { width: 125, height: 83, borderRadius: 4, backgroundColor: globalColors.backgroundColor },
  state: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: 6,
    borderTopLeftRadius: 4,
    borderBottomRightRadius: 4,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 18,
    color: 'white',
    backgroundColor: globalColors.mainColor,
  },
  done: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  facts: { flex: 1, marginLeft: 12, justifyContent: 'space-between' },
  name: { fontSize: 15, lineHeight: 21, fontWeight: 'bold', color: globalColors.titleColor },
  text: { fontSize: 12, color: globalColors.supportColor },
});
