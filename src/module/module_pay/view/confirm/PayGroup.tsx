/*
 * Shows two round portraits for a group purchase: the leader with a badge, and one member beside
 * it. A default picture holds the second place while there is no member yet.
 */
import { ImageExt, Picture, StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';

/** The group that the payment opens or joins. `avatars`: of its members, separated by ";". */
export function PayGroup({ avatars }: { avatars: string }) {
  // Only the first two addresses count: "a;b;c" gives a as the leader and b as the member. A lone
  // "a" leaves `member` undefined, which brings in the default picture. The leader must therefore
  // come first in the text.
  const [leader, member] = avatars.split(';');
  return (
    <View style={styles.section}>
      <Text style={styles.text}>支付成功，即可开团成功</Text>
      <View style={styles.members}>
        <View>
          <ImageExt source={{ uri: leader }} style={styles.avatar} />
          <Picture source={globalImages.module_group_team_leader} style={styles.badge} />
        </View>
        <ImageExt source={member ? { uri: member } : globalImages.module_group_default_spell} style={styles.avatar} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 10, paddingVertical: 15, alignItems: 'center', backgroundColor: 'white' },
  text: { fontSize: 14, color: globalColors.titleColor },
  members: { marginTop: 14, flexDirection: 'row', columnGap: 20 },
  avatar: { width: 44, height: 44, borderRadius: 22 },
  badge: { position: 'absolute', top: -6, left: 7, width: 30, height: 14 },
});
