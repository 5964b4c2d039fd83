import { CommonApi } from '@common/api/CommonApi';
import { Latest } from '@common/helper/Latest';
import { showFailure } from '@common/helper/showFailure';
import { NativeAction } from '@common/host/NativeAction';
import { ImageExt, Picture, StyleSheet, Text, Touchable } from '@common/ui';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

/** The poster that invites to a group, in the middle of the screen. */
export function GroupShareView({ group_id }: { group_id: number }) {
  const [address, setAddress] = useState('');
  useEffect(() => {
    const requests = new Latest();
    requests.run(
      () => CommonApi.groupShare(group_id),
      ({ share_url }) => setAddress(share_url),
      showFailure,
    );
    return () => requests.drop();
  }, [group_id]);

  return (
    <View style={styles.column}>
      <Touchable
        accessibilityLabel="拼团海报"
        activeOpacity={1}
        clickEnable={address !== ''}
        onLongPress={() => NativeAction.saveToCameraRoll(address)}
      >
        <ImageExt
          source={{ uri: address }}
          errorSource={globalImages.module_common_empty}
          resizeMode="contain"
          style={styles.poster}
        />
      </Touchable>
      <View style={styles.hint}>
        <Picture source={globalImages.module_group_fingerprint} style={styles.finger} />
        <Text style={styles.text}>长按图片保存</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: 275, alignSelf: 'center', web: { height: 461 } },
  poster: { width: 275, height: 391 },
  hint: { marginTop: 20, flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  finger: { width: 25, height: 25, marginRight: 10 },
  text: { fontSize: 17, color: 'white' },
});
