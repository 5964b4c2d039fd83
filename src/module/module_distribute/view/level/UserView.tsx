/*
 * Puts a card with the avatar, the level's name and the strip of levels over a background picture.
 * The user's level arrives as an id and is turned here into a position, which is what LevelStrip
 * works with. With the ids 11, 12 and 13 and the level 12 the strip gets 1; an id that is not in
 * the list gives -1.
 */
import type { DistributeRightsBean } from '@common/distribute/distributeBeans';
import { ImageExt, Picture, StyleSheet, Text } from '@common/ui';
import { View } from 'react-native';
import { LevelStrip } from './LevelStrip';

/** The user's level, among all levels. */
export const UserView = ({ levels, rights }: DistributeRightsBean) => (
  <View>
    <Picture source={globalImages.module_distribute_bg_level} style={styles.ground} />
    <View style={styles.card}>
      <View style={styles.user}>
        <ImageExt source={{ uri: rights.avatar }} style={styles.avatar} />
        <View style={styles.texts}>
          <Text style={styles.level}>{rights.level_name}</Text>
          <Text style={globalStyles.supportText}>继续努力，升级后可享有更高的权益哦~</Text>
        </View>
      </View>
      <LevelStrip levels={levels} current={levels.findIndex(({ id }) => id === rights.level)} />
    </View>
  </View>
);

/**
 * The ground is positioned absolutely and takes up no room, so the card begins 20 from the top and
 * lies over the picture, which is rendered first.
 */
const styles = StyleSheet.create({
  ground: { position: 'absolute', top: 0, left: 0, width: '100%', height: 84 },
  card: {
    marginTop: 20,
    marginHorizontal: 15,
    paddingTop: 20,
    paddingBottom: 10,
    borderRadius: 10,
    backgroundColor: 'white',
    boxShadow: '0 2px 8px rgba(0,0,0,0.06)',
  },
  user: { paddingHorizontal: 15, flexDirection: 'row', alignItems: 'center' },
  avatar: { width: 48, height: 48, borderRadius: 24 },
  texts: { flex: 1, marginLeft: 12, rowGap: 6 },
  level: { fontSize: 17, fontWeight: 'bold', color: globalColors.titleColor },
});
