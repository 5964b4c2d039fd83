/*
 * Draws up to two buttons under a group and runs what they stand for. The store chooses the texts
 * from the group's state, and `act` maps each text to its action, so texts and actions cannot
 * drift apart. Inviting is the one action that waits for a request here; it runs through
 * `sharing`, which also marks the right button as busy.
 */
import { CommonApi } from '@common/api/CommonApi';
import { PayStatusEnum } from '@common/enum/PayEnums';
import { showFailure } from '@common/helper/failure/showFailure';
import { notePage } from '@common/helper/page/notePage';
import { Once } from '@common/helper/send/Once';
import { isWeb } from '@common/style/device';
import { StyleSheet, Text, Touchable } from '@common/ui';
import { ShareView } from '@common/view/share/ShareView';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { GroupDetailActionText as Action } from '../enum/GroupEnums';
import type { GroupDetailStore } from '../store/GroupDetailStore';
import { openProduct, openStudy, orderInGroup } from '../store/groupProduct';
import { GroupShareView } from './GroupShareView';

/** What the viewer of a group can do next. */
export const GroupButtons = observer(({ store }: { store: GroupDetailStore }) => {
  // Kept in state so that one `Once` lasts through all renders; a new one each time would forget a
  // running invitation.
  const [sharing] = useState(() => new Once());
  const { group_id, data } = store;
  const left = store.leftBtnText();
  const right = store.rightBtnText();

  const invite = async () => {
    // In a browser the modal gets only the group's id; the poster is requested below for the app
    // alone.
    if (isWeb()) return showModal(<GroupShareView group_id={group_id} />);
    // Noted before the request: if the user has left the page when the poster arrives, no sheet
    // opens over another page.
    const isHere = notePage();
    const { share_url } = await CommonApi.groupShare(group_id);
    if (isHere())
      showBottomModal(<ShareView shareInfo={store.getShareInfo(share_url)} isPoster isSpell needGenerating />);
  };

  // Keyed by the shown text. A new entry in `GroupDetailActionText` that the store can return
  // needs an action here.
  const act = {
    [Action.ORDER_DETAIL]: () => globalRouter.push('orderDetail', { order_id: data.order_id }),
    [Action.BUY]: () => openProduct(data),
    // A complete group stays complete after a refund, so the payment is checked before study
    // opens.
    [Action.GO_STUDY]: () =>
      data.pay_status === PayStatusEnum.REFUNDED ? showToast('您已申请退款，无法学习') : openStudy(data),
    [Action.INVITE_FRIENDS_JOIN_GROUP]: () => sharing.run(invite).catch(showFailure),
    [Action.JOIN_GROUP]: () => orderInGroup(data, group_id),
    // Group 0 asks for a new group, where joining passes the id of this one.
    [Action.RE_OPEN]: () => orderInGroup(data, 0),
    [Action.LOOK_AROUND]: () => globalRouter.push('group'),
  };

  // Every action on the right needs a login, even looking around. The left button calls its action
  // directly.
  const pressRight = () => {
    const { accountStore } = globalStore;
    if (!accountStore.isLogin) accountStore.goLogin('push', true);
    else if (right) act[right]();
  };

  return (
    <View style={styles.row}>
      {left !== '' && (
        <Touchable style={styles.button} onPress={act[left]}>
          <Text style={styles.text}>{left}</Text>
        </Touchable>
      )}
      {right !== '' && (
        <Touchable isBusy={sharing.isRunning} style={[styles.button, styles.right]} onPress={pressRight}>
          <Text style={[styles.text, styles.rightText]}>{right}</Text>
        </Touchable>
      )}
    </View>
  );
});

/**
 * The radius 17 is half the height of 34, which gives the buttons round ends.
 */
const styles = StyleSheet.create({
  row: { marginTop: 50, flexDirection: 'row', columnGap: 15 },
  button: {
    width: 114,
    height: 34,
    borderRadius: 17,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: 'rgba(231, 77, 61, 0.1)',
  },
  text: { fontSize: 13, color: 'rgba(231, 77, 61, 1)' },
  right: { backgroundColor: 'rgba(231, 77, 61, 1)' },
  rightText: { color: 'white' },
});
