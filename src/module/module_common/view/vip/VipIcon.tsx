/*
 * Draws the membership badge from the global stores, as an observer, so it changes with the
 * settings or the user's membership. The switches are checked first, then an address is chosen,
 * and last the badge is wrapped for pressing or plain display.
 */
import { TimeManager } from '@common/network/TimeManager';
import { Picture, StyleSheet, Touchable } from '@common/ui';
import { observer } from 'mobx-react-lite';
import { type ImageStyle, type StyleProp, View } from 'react-native';

interface VipIconProps {
  /** A press opens the page about the membership. */
  touchable?: boolean;
  iconStyle?: StyleProp<ImageStyle>;
}

function badgeAddress() {
  const { icon_url, end_at } = globalStore.personStore.vipInfo;
  // Compares seconds by the server's clock, so a wrong clock on the phone does not prolong a
  // membership.
  if (icon_url && end_at > TimeManager.getInstance().getServerTimeSec()) return icon_url;
  return globalStore.configStore.configs.vip_setting?.not_vip_icon;
}

/** The badge beside the user's name. */
export const VipIcon = observer(({ touchable = false, iconStyle }: VipIconProps) => {
  const { configStore } = globalStore;
  // `Number` lets the setting be 1 or "1".
  if (!configStore.getSwitch('vip') || Number(configStore.configs.vip_setting?.switch_state) !== 1) return null;
  const uri = badgeAddress();
  const badge = uri ? <Picture source={{ uri }} resizeMode="contain" style={[styles.icon, iconStyle]} /> : null;
  if (!touchable) return <View>{badge}</View>;
  return (
    <Touchable accessibilityLabel="会员" hitSlop={10} onPress={() => globalRouter.push('vip')}>
      {badge}
    </Touchable>
  );
});

const styles = StyleSheet.create({ icon: { width: 19, height: 19 } });
