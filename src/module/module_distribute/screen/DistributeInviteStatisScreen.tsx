/*
 * Lists the people whom the user invited, page by page, with a round button floating above the
 * list. The list calls `getInviteList` directly, with its own arguments. The button opens the
 * poster screen with nothing but `source`, which is enough there: it sets the title, and no
 * earnings are asked for.
 */
import { DistributeApi } from '@common/distribute/DistributeApi';
import { InviteSourceEnum } from '@common/distribute/distributeEnums';
import { Picture, StyleSheet, Touchable } from '@common/ui';
import { HeaderView } from '@common/view/header/HeaderView';
import { RefreshListView } from '@common/view/list/RefreshListView';
import { View } from 'react-native';
import { DistributeInviteItem } from '../view/DistributeInviteItem';

/** Whom the user invited to recommend the school. */
export const DistributeInviteStatisScreen = () =>
  wrapWithBottomSafe(
    <>
      <HeaderView title={'inviteStatis'.itn()} />
      <View style={styles.page}>
        <RefreshListView
          onFetch={DistributeApi.getInviteList}
          renderItem={({ item }) => <DistributeInviteItem data={item} />}
        />
        <Touchable
          accessibilityLabel={'inviteFriend'.itn()}
          style={styles.invite}
          onPress={() => globalRouter.push('distributeInvitePost', { source: InviteSourceEnum.INVITE_FRIEND })}
        >
          <Picture source={globalImages.module_distribute_ic_invite_friend} style={styles.picture} />
        </Touchable>
      </View>
    </>,
  );

/**
 * `invite` is placed against `page`, not within the list, so it stays where it is while the rows
 * scroll. Its radius of 28 is half the picture's 56, which makes the shadow a circle.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  invite: { position: 'absolute', right: 15, bottom: 60, borderRadius: 28, boxShadow: '0 2px 8px rgba(0,0,0,0.2)' },
  picture: { width: 56, height: 56 },
});
