/*
 * Offers two ways on, to the group-buy page or to the group named by groupId. Either button first
 * closes the modal and then opens its page, so the box is meant to be shown as a modal.
 */
import { StyleSheet, Text, Touchable } from '@common/ui';
import { View } from 'react-native';

/** For users who are in a group already, in the middle of the screen. */
export function TwoWaySelectionBox({ groupId }: { groupId: number }) {
  // Returns a handler and runs nothing itself, so no page opens while the box renders.
  const leave = (open: () => void) => () => {
    // Closed before the push, so that the box does not stay over the page that opens.
    closeModal();
    open();
  };
  return (
    <View style={styles.card}>
      <Text style={styles.text}>您已参加了拼团活动不能同时参加多个团</Text>
      <View style={styles.buttons}>
        <Touchable style={styles.button} onPress={leave(() => globalRouter.push('group'))}>
          <Text style={styles.other}>逛逛其他</Text>
        </Touchable>
        <Touchable
          style={[styles.button, styles.second]}
          onPress={leave(() => globalRouter.push('groupDetail', { group_id: groupId }))}
        >
          <Text style={styles.own}>查看我的团</Text>
        </Touchable>
      </View>
    </View>
  );
}

/**
 * Only the second button has a left border, which gives one line between the two and none at the
 * card's edge.
 */
const styles = StyleSheet.create({
  card: { width: 304, alignSelf: 'center', borderRadius: 10, backgroundColor: 'white', overflow: 'hidden' },
  text: {
    paddingHorizontal: 30,
    paddingVertical: 28,
    fontSize: 15,
    lineHeight: 22,
    textAlign: 'center',
    color: '#595959',
  },
  buttons: { flexDirection: 'row', borderTopWidth: 0.5, borderColor: globalColors.splitLine },
  button: { flex: 1, height: 50, justifyContent: 'center', alignItems: 'center' },
  second: { borderLeftWidth: 0.5, borderColor: globalColors.splitLine },
  other: { fontSize: 15, color: globalColors.supportColor },
  own: { fontSize: 15, color: globalColors.mainColor },
});
