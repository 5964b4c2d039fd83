/*
 * Draws a card that depends on login state. A logged-in user sees avatar, nickname, icon and a
 * status line that stateText derives from the vipInfo prop, while a guest sees a placeholder whose
 * text starts login when pressed. Account data comes from the global store, membership data from
 * the parent.
 */
import type { VipInfoBean } from '@common/bean/vipBeans';
import { schoolTime } from '@common/helper/value/date';
import { TimeManager } from '@common/network/TimeManager';
import { GradientView, ImageExt, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { VipIcon } from '@common/view/vip/VipIcon';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

/**
 * Checks vip_id first, so for 0 the name and end_at are ignored.
 */
function stateText({ vip_id, name, end_at }: VipInfoBean) {
  if (vip_id === 0) return '暂未开通，快去开通会员享受会员特权吧～';
  // Both sides must be in seconds. The comparison is strict: with server time 1000, an end_at of
  // 1001 is valid but 1000 is already expired.
  const isMember = end_at > TimeManager.getInstance().getServerTimeSec();
  return `${name} ${isMember ? `有效期至${schoolTime(end_at)}` : '已过期'}`;
}

/** The user's member card. */
export const VipTop = observer(({ vipInfo }: { vipInfo: VipInfoBean }) => {
  // Read during render so that observer can track these store fields.
  const { isLogin, userInfo } = globalStore.accountStore;
  return (
    <GradientView colors={['#3B3530', '#6B5A45']} angle={120} style={styles.card}>
      {isLogin ? (
        <>
          <ImageExt source={{ uri: userInfo.avatar }} style={styles.avatar} />
          <View style={styles.texts}>
            <View style={styles.names}>
              <Text numberOfLines={1} style={styles.name}>
                {userInfo.nickname}
              </Text>
              <VipIcon />
            </View>
            <Text style={styles.state}>{stateText(vipInfo)}</Text>
          </View>
        </>
      ) : (
        <>
          <Picture source={globalImages.module_vip_ic_avatar} style={styles.avatar} />
          <Touchable style={styles.texts} onPress={() => globalStore.accountStore.goLogin()}>
            <Text style={styles.name}>登录/注册</Text>
            <Text style={styles.state}>登录后查看</Text>
          </Touchable>
        </>
      )}
    </GradientView>
  );
});

/**
 * The avatar radius is half its 56 side, giving a circle. flexShrink lets a long nickname truncate
 * instead of pushing the icon out.
 */
const styles = StyleSheet.create({
  card: {
    margin: 15,
    paddingHorizontal: 18,
    paddingVertical: 24,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 14,
    borderRadius: 12,
  },
  avatar: { width: 56, height: 56, borderRadius: 28 },
  texts: { flex: 1, rowGap: 8 },
  names: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  name: { flexShrink: 1, fontSize: 18, fontWeight: 'bold', color: '#F8E3B8' },
  state: { fontSize: 12, lineHeight: 18, color: '#E3CFA6' },
});
