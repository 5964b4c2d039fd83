/*
 * Renders one group from its store as a card: status, countdown, avatars, a way to the full list
 * of members and the buttons. As an observer it draws again when the store data it reads changes.
 * The store supplies the status text and decides whether an extra seat follows the avatars, while
 * the card decides about the countdown. A status longer than 14 characters after trimming is
 * broken after its last full-width comma; without such a comma it stays as it is.
 */
import { countDownTimeFormat } from '@common/helper/value/duration';
import { ImageBackground, ImageExt, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { TimeLeft } from '@common/view/form/TimeLeft';
import { observer } from 'mobx-react-lite';
import { ScrollView, View } from 'react-native';
import { GroupJoinStatus } from '../enum/GroupEnums';
import type { GroupDetailStore } from '../store/GroupDetailStore';
import { GroupButtons } from './GroupButtons';

/** A long text breaks after its last comma, or a word would stand alone. */
const inLines = (text: string) => (text.trim().length > 14 ? text.replace(/，(?=[^，]*$)/, '，\n') : text);

/** Where a group stands, who is in it, and what comes next. */
export const GroupCard = observer(({ store }: { store: GroupDetailStore }) => {
  // The countdown appears only for a waiting group whose spell_group_end_time is not 0, and it
  // counts to end_time; once no seconds are left its text disappears. The first entry of
  // group_users gets the leader's mark, so the order of that list matters, and each uid has to
  // occur once because it is the key.
  const { group_status, spell_group_end_time, end_time, group_users } = store.data;
  return (
    <ImageBackground source={globalImages.module_group_detail_bg} style={styles.card} imageStyle={styles.ground}>
      <View style={styles.title}>
        <Picture source={globalImages.module_group_detail_title_left} style={styles.ornament} />
        <Text accessibilityRole="header" style={styles.status}>
          {inLines(store.groupStatusText())}
        </Text>
        <Picture source={globalImages.module_group_detail_title_right} style={styles.ornament} />
      </View>
      {group_status === GroupJoinStatus.WAIT && spell_group_end_time !== 0 && (
        <TimeLeft end={end_time}>
          {(seconds) => seconds > 0 && <Text style={styles.time}>拼团剩余时间{countDownTimeFormat(seconds)}</Text>}
        </TimeLeft>
      )}
      {/* A large group is wider than the card. */}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.members}
        contentContainerStyle={styles.row}
      >
        {group_users.map(({ uid, avatar }, index) => (
          <View key={uid}>
            <ImageExt source={{ uri: avatar }} style={styles.avatar} />
            {index === 0 && <Picture source={globalImages.module_group_team_leader} style={styles.leader} />}
          </View>
        ))}
        {store.showOther() && <Picture source={globalImages.module_group_default_spell} style={styles.seat} />}
      </ScrollView>
      <Touchable hitSlop={8} style={styles.all} onPress={() => globalRouter.push('groupUser', { id: store.group_id })}>
        <Text style={styles.allText}>查看全部团员</Text>
      </Touchable>
      <GroupButtons store={store} />
    </ImageBackground>
  );
});

/**
 * An avatar takes 40 plus 12 of margins, so five fill 260 of the 261 in members and a sixth
 * scrolls. The flexGrow in row lets fewer of them be centred. The leader's mark sits 8 above the
 * avatar, and the paddingTop of 8 keeps the scroll view from cutting it off. Its left of 11 plus
 * half its width of 30 gives 26, which is the avatar's middle: 6 plus 20.
 */
const styles = StyleSheet.create({
  card: {
    width: 273,
    height: 335,
    marginVertical: 30,
    alignSelf: 'center',
    alignItems: 'center',
    borderRadius: 20,
    boxShadow: '0 4px 16px rgba(0,0,0,0.1)',
  },
  ground: { borderRadius: 20 },
  title: { marginTop: 40, flexDirection: 'row', alignItems: 'center' },
  ornament: { width: 13, height: 13 },
  status: { maxWidth: 220, marginHorizontal: 6, fontSize: 15, textAlign: 'center', color: '#262626' },
  time: { marginTop: 8, fontSize: 12, color: '#8c8c8c', fontVariant: ['tabular-nums'] },
  members: { width: 261, marginTop: 22, flexGrow: 0 },
  row: { flexGrow: 1, paddingTop: 8, justifyContent: 'center' },
  avatar: { width: 40, height: 40, marginHorizontal: 6, borderRadius: 20 },
  leader: { position: 'absolute', top: -8, left: 11, width: 30, height: 14 },
  seat: { width: 40, height: 40, marginLeft: 10 },
  all: {
    width: 110,
    height: 25,
    marginTop: 15,
    borderWidth: 1,
    borderRadius: 12.5,
    borderColor: 'rgba(231, 77, 61, 0.31)',
    justifyContent: 'center',
    alignItems: 'center',
  },
  allText: { fontSize: 12, color: 'rgba(231, 77, 61, 0.5)' },
});
