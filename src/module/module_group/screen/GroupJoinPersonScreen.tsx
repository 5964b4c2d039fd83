/*
 * Lists who is in a group, with avatar, name and time of joining. The list view fetches through
 * `GroupApi.groupUserList` and draws a `Member` for each record; nothing is kept here.
 */
import { YesOrNoEnum } from '@common/enum/CommonEnums';
import type { ScreenProps } from '@common/navigation/routes';
import { ImageExt, Picture, StyleSheet, Text } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { View } from 'react-native';
import { GroupApi } from '../api/GroupApi';
import type { GroupMember } from '../bean/groupRecords';

/**
 * `groupUserList` takes no page number and answers with a plain array, so loading more is switched
 * off.
 */
export function GroupJoinPersonScreen(screen: ScreenProps<'groupUser'>) {
  const { id = 1 } = globalRouter.getParams(screen);
  return wrapWithBottomSafe(
    <View style={styles.page}>
      <HeaderView title={'groupUser'.itn()} />
      <RefreshListView
        onFetch={() => GroupApi.groupUserList(id)}
        enableLoadMore={false}
        renderItem={({ item }) => <Member member={item} />}
      />
    </View>,
  );
}

/**
 * `is_open_user` decides two things together: the badge under the avatar, and whether the time is
 * followed by 开团 (opened) or 参团 (joined).
 */
function Member({ member: { avatar, nickname, join_at, is_open_user } }: { member: GroupMember }) {
  const isLeader = is_open_user === YesOrNoEnum.YES;
  return (
    <View style={styles.row}>
      <View style={styles.person}>
        <ImageExt source={{ uri: avatar }} style={styles.avatar} />
        {isLeader && <Picture source={globalImages.module_group_team_leader} style={styles.leader} />}
      </View>
      <View style={globalStyles.flex}>
        <Text style={styles.name}>{nickname}</Text>
        <Text style={styles.time}>
          {formatTime(join_at)}
          {isLeader ? '开团' : '参团'}
        </Text>
      </View>
    </View>
  );
}

/**
 * The radius 27.5 is half of 55, which makes the avatar round. The badge is 14 high and moved up
 * by 7, so its upper half covers the avatar's lower edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  row: { padding: 15, flexDirection: 'row', alignItems: 'center' },
  person: { marginRight: 15, alignItems: 'center' },
  avatar: { width: 55, height: 55, borderRadius: 27.5 },
  leader: { width: 30, height: 14, marginTop: -7 },
  name: { fontSize: 14, color: '#20242A' },
  time: { marginTop: 8, fontSize: 12, color: '#8c8c8c' },
});
