/*
 * Draws one row of a group list from a raw record: the left part opens the group's page, the
 * button at the right joins or leaves. The button keeps its own state and calls updateList after a
 * successful change.
 */
import { mapRecord } from '@common/helper/load/mapRecord';
import { ImageExt, StyleSheet, Text, Touchable } from '@common/ui';
import { View } from 'react-native';
import { GroupItemBean } from '../bean/groupRecords';
import { GroupButton } from './GroupButton';

interface GroupItemProps {
  /**
   * Typed loosely because the row maps it itself; callers pass the record as they have it.
   */
  data: object;
  /** The user has joined or left the group. */
  updateList(): void;
}

/** A group in a list. */
export function GroupItem({ data, updateList }: GroupItemProps) {
  // Runs on each render. GroupItemBean is handed over as a value, so its import cannot become a
  // type-only one.
  const { id, image, name, post_num, user_num, is_user_add } = mapRecord(GroupItemBean, data);
  return (
    <View style={styles.row}>
      <Touchable style={styles.group} onPress={() => globalRouter.push('communityGroupDetail', { id })}>
        <ImageExt source={{ uri: image }} errorSource={globalImages.module_common_empty} style={styles.cover} />
        <View style={globalStyles.flex}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <Text style={styles.numbers}>{`帖子${post_num}    成员${user_num}`}</Text>
        </View>
      </Touchable>
      <GroupButton id={id} is_user_add={is_user_add} updateList={updateList} />
    </View>
  );
}

/**
 * The group part takes all the width that the button leaves, so a long name is cut short and does
 * not push the button out.
 */
const styles = StyleSheet.create({
  row: {
    padding: 15,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 0.5,
    borderColor: globalColors.splitLine,
    backgroundColor: 'white',
  },
  group: { flex: 1, marginRight: 12, flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  cover: { width: 56, height: 56, borderRadius: 8 },
  name: { marginBottom: 8, fontSize: 16, fontWeight: 'bold', color: globalColors.titleColor },
  numbers: { fontSize: 12, color: globalColors.supportColor },
});
