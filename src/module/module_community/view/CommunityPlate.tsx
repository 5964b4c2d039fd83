/*
 * Draws the filter bar over the posts: a plate menu, and below it a line with the order switch and
 * either a plain label or, when a groupId is given, the choice of whose posts to show. The
 * controls all report through the one onSelect, each with an object that holds just the field it
 * changed. Nothing chosen here is passed back down to the scope or order control; each keeps its
 * own state.
 */
import { StyleSheet, Text, Touchable } from '@common/ui';
import { DropdownMenuWrapper } from '@common/view/filter/DropdownMenuWrapper';
import type { FilterMenu } from '@common/view/filter/FilterMenu';
import { useState } from 'react';
import { View } from 'react-native';
import { POSTSORT } from '../enum/communityEnums';
import type { PlateChoice } from '../store/BoardStore';
import { SwitchButton } from './SwitchButton';

interface CommunityPlateProps {
  /** Nothing while the plates are on their way: their line is there already. */
  data?: FilterMenu;
  needFilterButton?: boolean;
  /** Of a class: offers the user's own posts. */
  groupId?: number;
  /**
   * Gets a partial choice: plate_id, scoped or tab, one per call. A classify_id of '12' arrives as
   * plate_id 12, while 0 or something that is no number arrives as an empty string.
   */
  onSelect(choice: PlateChoice): void;
}

/**
 * Drawn in this order. The scoped value is also the React key, so two entries must not share one.
 */
const scopes = [
  { scoped: POSTSORT.ALL, title: '所有帖子' },
  { scoped: POSTSORT.MINE, title: '只看我的' },
];

/** Above the posts: in which plate, whose, and in what order. */
export const CommunityPlate = ({ data, needFilterButton = false, groupId, onSelect }: CommunityPlateProps) => (
  <View style={styles.bar}>
    {data?.tabs.length !== 0 && (
      <View style={styles.plates}>
        {data && (
          <DropdownMenuWrapper
            data={data}
            needFilterButton={needFilterButton}
            tabBarBackgroundColor={globalColors.backgroundColor}
            onSelectCallBack={(_choice, { classify_id }) => onSelect({ plate_id: Number(classify_id) || '' })}
          />
        )}
      </View>
    )}
    <View style={styles.line}>
      {groupId === undefined ? (
        <Text style={styles.text}>帖子排序</Text>
      ) : (
        <Scopes onChoose={(scoped) => onSelect({ scoped })} />
      )}
      <SwitchButton onChange={(tab) => onSelect({ tab })} />
    </View>
  </View>
);

/**
 * Starts at ALL on each mount and does not report that start, so the receiver must already assume
 * it.
 */
function Scopes({ onChoose }: { onChoose(scoped: POSTSORT): void }) {
  const [chosen, setChosen] = useState(POSTSORT.ALL);
  const choose = (scoped: POSTSORT) => {
    // A press on the scope that already holds ends here, so onChoose hears changes only.
    if (scoped === chosen) return;
    setChosen(scoped);
    onChoose(scoped);
  };
  return (
    <View style={styles.scopes}>
      {scopes.map(({ scoped, title }) => (
        <Touchable key={scoped} aria-selected={scoped === chosen} hitSlop={8} onPress={() => choose(scoped)}>
          <Text style={[styles.text, scoped === chosen && styles.chosen]}>{title}</Text>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * Plates and line are 44 each: 88 while the plates load or exist, 44 once the menu turns out to
 * have no tabs.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: globalColors.backgroundColor },
  plates: { height: 44 },
  line: {
    height: 44,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: '#F2F2F2',
  },
  scopes: { flexDirection: 'row', columnGap: 20 },
  text: { fontSize: 13, color: globalColors.contentColor },
  chosen: { fontWeight: 'bold', color: globalColors.titleColor },
});
