import { StyleSheet, Touchable } from '@common/ui';
import { useMemo } from 'react';
import { View } from 'react-native';
import { RefreshKey } from '../../enum/communityEnums';
import { PostStore } from '../../store/PostStore';
import { Action } from './Action';
import { Body } from './Body';
import { Comment } from './Comment';
import { Header } from './Header';
import { Title } from './Title';

interface CommunityItemProps {
  /** The post as the school sent it, with its comments. */
  innerDetail: object;
  /** Where the card is. */
  refreshKey: RefreshKey;
}

/** A post. All of its card takes a tap; for keys and screen readers its text does. */
export function CommunityItem({ innerDetail, refreshKey }: CommunityItemProps) {
  const store = useMemo(() => new PostStore(innerDetail, refreshKey), [innerDetail, refreshKey]);
  const card = { store, refreshKey };
  const parts = (
    <>
      <Header {...card} />
      <Title post={store.post} />
      <Body {...card} />
      <Action {...card} />
      {refreshKey !== RefreshKey.MYCOMMUNITY && <Comment store={store} />}
    </>
  );
  if (refreshKey === RefreshKey.POSTDETAILKEY) return <View style={styles.card}>{parts}</View>;
  return (
    <Touchable
      accessible={false}
      accessibilityRole={undefined}
      tabIndex={-1}
      activeOpacity={0.9}
      style={[styles.card, styles.framed]}
      onPress={() => store.open()}
    >
      {parts}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { padding: 15, backgroundColor: 'white' },
  framed: { marginHorizontal: 12, marginTop: 12, borderRadius: 8 },
});
