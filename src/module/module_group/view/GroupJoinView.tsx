/*
 * Lists the open groups below a heading with the number of people who take part, or shows nothing
 * when there are none.
 */
import { StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';
import type { OpenGroup } from '../bean/groupRecords';
import { GroupJoinItem } from './GroupJoinItem';

interface GroupJoinViewProps {
  /**
   * A group_id may occur only once, as it is the key of its row.
   */
  data: OpenGroup[];
  /**
   * Shown as given and not counted from data, so an empty data hides it too.
   */
  joinNumber: number;
  /** Whether the groups can be joined here. */
  isShowGroup: boolean;
}

/** The groups of a product that wait for others. */
export const GroupJoinView = ({ data, joinNumber, isShowGroup }: GroupJoinViewProps) =>
  data.length > 0 ? (
    <View style={styles.block}>
      <Text style={styles.title}>已有{joinNumber}人参与拼团</Text>
      {data.map((group) => (
        <GroupJoinItem key={group.group_id} data={group} isShowGroup={isShowGroup} />
      ))}
    </View>
  ) : null;

const styles = StyleSheet.create({
  block: { marginTop: 8, padding: 15, rowGap: 10, backgroundColor: 'white' },
  title: { fontSize: 15, textAlign: 'center', color: '#262626' },
});
