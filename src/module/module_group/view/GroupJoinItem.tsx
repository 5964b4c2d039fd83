/*
 * Shows an open group with its leader, the places still missing and a countdown, and lets the user
 * join where isShowGroup is set. A press passes its gates in order: login, a group joined already,
 * then the check by request; only after that is the payment page pushed. The context tells whether
 * a course, a class or goods are sold, which decides the second gate and what is ordered.
 */
import { ShopTypeEnum } from '@common/enum/ShopEnums';
import { showFailure } from '@common/helper/failure/showFailure';
import { Once } from '@common/helper/send/Once';
import { countDownTimeFormat } from '@common/helper/value/duration';
import { ImageBackground, ImageExt, StyleSheet, Text, Touchable } from '@common/ui';
import { TimeLeft } from '@common/view/form/TimeLeft';
import { observer } from 'mobx-react-lite';
import { useContext, useState } from 'react';
import { View } from 'react-native';
import type { OpenGroup } from '../bean/groupRecords';
import { GroupHelper } from '../store/GroupHelper';
import { GroupContextContext } from './GroupContextContext';
import { TwoWaySelectionBox } from './TwoWaySelectionBox';

/** A group that one can join. */
export const GroupJoinItem = observer(({ data, isShowGroup }: { data: OpenGroup; isShowGroup: boolean }) => {
  const { spellGroupData: offer, product } = useContext(GroupContextContext);
  // The initializer runs once, so the row keeps one Once for its whole life; a new one at each
  // render would lose track of a request on its way.
  const [sending] = useState(() => new Once());
  const { group_id, spell_id } = data;

  const join = () => {
    if (!globalStore.accountStore.checkLogin()) return;
    // Undefined for goods and false for a class, so both of them skip the box and look at the row
    // instead.
    const isCourse = product && product.type !== ShopTypeEnum.CLASSES;
    // For a course the offer knows the user's group: with group_id 9 there, a press on group 6
    // shows the box for 9.
    if (isCourse && offer.is_join_spell) return showModal(<TwoWaySelectionBox groupId={offer.group_id} />);
    if (!isCourse && data.is_join_spell_item) return globalRouter.push('groupDetail', { group_id });
    // A product from the context wins; without one, a course_type of 0 falls back to GOODS.
    const order = product ?? { id: offer.goods_id, type: offer.course_type || ShopTypeEnum.GOODS };
    sending
      .run(async () => {
        // A check that answers false ends here without a push; one that throws goes on to
        // showFailure.
        if (!(await GroupHelper.CheckSpell({ spell_id, group_id }))) return;
        globalRouter.push('payConfirm', { ...order, spell_id, group_id });
      })
      .catch(showFailure);
  };

  return (
    <ImageBackground source={globalImages.module_group_join_item_bg} resizeMode="stretch" style={styles.row}>
      <ImageExt source={{ uri: data.group_leader_avatar }} size={32} style={styles.avatar} />
      <View style={globalStyles.flex}>
        <View style={globalStyles.rowItemCenter}>
          <Text numberOfLines={1} style={styles.name}>
            {data.group_leader_nickname}
          </Text>
          <Text style={styles.missing}>还差{data.left_num}人成团</Text>
        </View>
        <TimeLeft end={data.end_time}>
          {(seconds) => (
            <Text style={styles.time}>{seconds > 0 ? `距离结束剩余${countDownTimeFormat(seconds)}` : '已结束'}</Text>
          )}
        </TimeLeft>
      </View>
      {isShowGroup && (
        <Touchable isBusy={sending.isRunning} hitSlop={10} style={styles.button} onPress={join}>
          <Text style={styles.join}>我要参团</Text>
        </Touchable>
      )}
    </ImageBackground>
  );
});

/**
 * The name may shrink and the missing places may not, so a long nickname is cut and the number
 * stays whole.
 */
const styles = StyleSheet.create({
  row: { height: 56, paddingHorizontal: 12, flexDirection: 'row', alignItems: 'center' },
  avatar: { marginRight: 10, borderRadius: 16 },
  name: { flexShrink: 1, fontSize: 14, color: globalColors.titleColor },
  missing: { flexShrink: 0, marginLeft: 8, fontSize: 10, color: globalColors.supportColor },
  time: { marginTop: 4, fontSize: 11, color: globalColors.supportColor, fontVariant: ['tabular-nums'] },
  button: {
    width: 68,
    height: 21,
    borderRadius: 10.5,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: '#FFE9D6',
  },
  join: { fontSize: 12, color: '#EA7A2F' },
});
