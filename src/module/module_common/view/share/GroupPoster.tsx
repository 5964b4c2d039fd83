/*
 * Centres a poster in the window height less 280 and closes the modal on a tap beside it. The
 * closing area comes first, so the poster lies above it and keeps its own long press.
 */
import { getWindowWidth } from '@common/style/device';
import { adapterSize } from '@common/style/ScaledStyleSheet';
import { StyleSheet, Touchable } from '@common/ui';
import { closeModal } from '@common/ui/modal/dialogs';
import { useWindowDimensions, View } from 'react-native';
import { PosterPicture } from './PosterPicture';

/** The poster that invites to a group buy, above the sheet that shares it. */
export function GroupPoster({ address }: { address: string }) {
  const { height } = useWindowDimensions();
  // The poster keeps the ratio 255 to 287: a window 375 wide gives a width of 275 and a height of
  // about 309.5.
  const width = getWindowWidth() - 100;
  return (
    <View style={[styles.place, { width, height: height - 280 }]}>
      <Touchable
        accessibilityLabel="关闭"
        activeOpacity={1}
        style={StyleSheet.absoluteFill}
        onPress={() => closeModal()}
      />
      <PosterPicture
        getAddress={async () => address}
        style={{ width, height: (width * 287) / 255, borderRadius: adapterSize(20) }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignSelf: 'center', justifyContent: 'center' },
});
