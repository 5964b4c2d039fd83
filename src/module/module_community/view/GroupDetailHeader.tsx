/*
 * Draws the coloured head of a group's page: cover, name, counts, the join button and two lines of
 * text from the group. Membership is read straight from detail and never copied into state, so the
 * button changes only when the parent hands in a new detail. A press therefore sends the request,
 * then waits for onUserAddChange.
 */
import { showFailure } from '@common/helper/failure/showFailure';
import { Once } from '@common/helper/send/Once';
import { ImageExt, StyleSheet, Text, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { CommunityApi } from '../api/CommunityApi';
import type { GroupDetailBean } from '../bean/groupRecords';
import { IsAddGroupEnum } from '../enum/communityEnums';
import { HeaderLineBox } from './HeaderLineBox';

interface GroupDetailHeaderProps {
  /** Nothing until it is loaded. */
  detail?: GroupDetailBean;
  /** The user has joined or left the group. */
  onUserAddChange(): Promise<void>;
}

/** A group, and the way into it. */
export const GroupDetailHeader = observer(({ detail, onUserAddChange }: GroupDetailHeaderProps) => {
  // Stands before the early return because React needs the same hooks in the same order on each
  // render, with or without detail.
  const [sending] = useState(() => new Once());
  if (!detail) return <View style={[styles.head, styles.empty]} />;
  const { id, image, name, post_num, user_num, introduction, announcement } = detail;
  // Anything but No counts as a member and makes the next press a leave.
  const isOutside = detail.is_user_add === IsAddGroupEnum.No;
  const change = async () => {
    await (isOutside ? CommunityApi.addGroup(id) : CommunityApi.outGroup(id));
    // Awaited so that the run lasts until the parent is done, not just until the server has
    // answered; a failure in the parent's part reaches showFailure too.
    await onUserAddChange();
  };
  return (
    <View style={styles.head}>
      <View style={styles.group}>
        <ImageExt source={{ uri: image }} errorSource={globalImages.module_common_empty} style={styles.cover} />
        <View style={globalStyles.flex}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <Text style={styles.numbers}>{`帖子${post_num}    成员${user_num}`}</Text>
        </View>
        <Touchable
          isBusy={sending.isRunning}
          hitSlop={8}
          style={[styles.button, isOutside && styles.join]}
          onPress={() => sending.run(change).catch(showFailure)}
        >
          <Text style={[styles.buttonText, isOutside && styles.joinText]}>{isOutside ? '加入' : '已加入'}</Text>
        </Touchable>
      </View>
      <HeaderLineBox lineType="introduction" content={introduction} />
      <View style={styles.gap} />
      <HeaderLineBox lineType="announcement" content={announcement} />
    </View>
  );
});

/**
 * The empty height adds up from the filled head: 30 of padding + 60 cover + 16 margin + 20
 * introduction + 12 gap + 20 announcement = 158. Keep it in step, or the page jumps when the
 * detail arrives.
 */
const styles = StyleSheet.create({
  head: { padding: 15, backgroundColor: globalColors.mainColor },
  /** As high as most groups need. */
  empty: { height: 158 },
  group: { marginBottom: 16, flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  cover: { width: 60, height: 60, borderRadius: 8 },
  name: { marginBottom: 8, fontSize: 17, fontWeight: 'bold', color: 'white' },
  numbers: { fontSize: 12, color: 'white' },
  button: {
    width: 66,
    height: 28,
    justifyContent: 'center',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 14,
    borderColor: globalColors.unEnableColor,
  },
  join: { borderColor: 'white', backgroundColor: 'white' },
  buttonText: { fontSize: 13, color: globalColors.unEnableColor },
  joinText: { color: globalColors.mainColor },
  gap: { height: 12 },
});
