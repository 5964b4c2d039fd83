/*
 * Shows the poster of a group with a hint below it to hold the picture to save it. PosterPicture
 * gets a function that requests the address by group_id, not the address itself. The id is the key
 * as well, so another group mounts a new PosterPicture and nothing of the former one is kept.
 */
import { CommonApi } from '@common/api/CommonApi';
import { Picture, StyleSheet, Text } from '@common/ui';
import { PosterPicture } from '@common/view/share/PosterPicture';
import { View } from 'react-native';

/** The poster that invites to a group, in the middle of the screen. */
export const GroupShareView = ({ group_id }: { group_id: number }) => (
  <View style={styles.column}>
    <PosterPicture
      key={group_id}
      getAddress={async () => (await CommonApi.groupShare(group_id)).share_url}
      style={styles.poster}
    />
    <View style={styles.hint}>
      <Picture source={globalImages.module_group_fingerprint} style={styles.finger} />
      <Text style={styles.text}>长按图片保存</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  column: { width: 275, alignSelf: 'center', web: { height: 461 } },
  poster: { width: 275, height: 391 },
  hint: { marginTop: 20, flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  finger: { width: 25, height: 25, marginRight: 10 },
  text: { fontSize: 17, color: 'white' },
});
