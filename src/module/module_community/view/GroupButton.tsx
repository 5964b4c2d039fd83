/*
 * Shows whether the user is in a group and flips that on a press. The press goes through a Once,
 * which runs the request and gives the busy state; after the request succeeds the shown state
 * changes and then the optional updateList is told.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { useGiven } from '@common/helper/keep/useGiven';
import { Once } from '@common/helper/send/Once';
import { Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { CommunityApi } from '../api/CommunityApi';
import { IsAddGroupEnum } from '../enum/communityEnums';

interface GroupButtonProps {
  is_user_add: IsAddGroupEnum;
  /** The group's. */
  id: number;
  /** The user has joined or left the group. */
  updateList?(): void;
}

/** Joins a group, or leaves it. */
export const GroupButton = observer(({ is_user_add, id, updateList }: GroupButtonProps) => {
  // Kept locally so the button can change without the caller handing in a new record.
  const [added, setAdded] = useGiven(is_user_add);
  // The initializer function makes one Once per mounted button; a new one on each render would
  // lose track of the running request.
  const [sending] = useState(() => new Once());
  const isOutside = added === IsAddGroupEnum.No;
  const change = async () => {
    // A rejected request leaves the method here, so the button keeps its old state, updateList
    // stays silent and showFailure gets the error.
    await (isOutside ? CommunityApi.addGroup(id) : CommunityApi.outGroup(id));
    setAdded(isOutside ? IsAddGroupEnum.YES : IsAddGroupEnum.No);
    updateList?.();
  };
  return (
    <Touchable
      isBusy={sending.isRunning}
      hitSlop={8}
      style={[styles.button, isOutside && styles.join]}
      onPress={() => sending.run(change).catch(showFailure)}
    >
      {isOutside && <Picture source={globalImages.module_community_group_plus} style={styles.plus} />}
      <Text style={[styles.text, isOutside && styles.joinText]}>{isOutside ? '加入' : '已加入'}</Text>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  button: {
    width: 62,
    height: 26,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    columnGap: 4,
    borderRadius: 13,
    backgroundColor: '#F2F2F2',
  },
  join: { backgroundColor: globalColors.mainColor },
  plus: { width: 10, height: 10 },
  text: { fontSize: 12, color: globalColors.supportColor },
  joinText: { color: 'white' },
});
