import { NativeAction } from '@common/host/NativeAction';
import { getWindowWidth } from '@common/style/device';
import { ImageExt, StyleSheet, Touchable } from '@common/ui';
import { closeModal } from '@common/ui/modal/dialogs';
import { useWindowDimensions, View } from 'react-native';

/** The poster that invites to a group buy, above the sheet that shares it. */
export function GroupPoster({ address }: { address: string }) {
  const { height } = useWindowDimensions();
  const width = getWindowWidth() - 100;
  return (
    <View style={[styles.place, { width, height: height - 280 }]}>
      <Touchable
        accessibilityLabel="关闭"
        activeOpacity={1}
        style={StyleSheet.absoluteFill}
        onPress={() => closeModal()}
      />
      <Touchable
        accessibilityLabel="长按保存海报"
        activeOpacity={1}
        onLongPress={() => NativeAction.saveToCameraRoll(address)}
      >
        <ImageExt source={{ uri: address }} style={[styles.poster, { width, height: (width * 287) / 255 }]} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignSelf: 'center', justifyContent: 'center' },
  poster: { borderRadius: 20 },
});
