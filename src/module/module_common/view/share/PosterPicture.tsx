/*
 * Gets a poster's address, fetches the picture ahead and then shows it, with
 * `LoadDataContainerView` running the load. The address enters the state only on success, which
 * also takes away the white ground and gives the long press something to save.
 */
import { NativeAction } from '@common/host/NativeAction';
import { asNoAnswer } from '@common/network/failures';
import { Picture, StyleSheet, Touchable } from '@common/ui';
import { LoadDataContainerView } from '@common/view/load/LoadDataContainerView';
import { useState } from 'react';
import { Image, type ImageStyle, View } from 'react-native';

interface PosterPictureProps {
  getAddress(): Promise<string>;
  /**
   * Limited to these three because the same style goes to the frame and to the picture, which
   * keeps them the same size.
   */
  style: Pick<ImageStyle, 'width' | 'height' | 'borderRadius'>;
}

/** A poster to save by a long press. A sheet in its place says that it loads, or offers another try. */
export function PosterPicture({ getAddress, style }: PosterPictureProps) {
  const [address, setAddress] = useState('');
  const load = async () => {
    const found = await getAddress();
    // Waited for before the address is handed on, so that the picture is not shown while its
    // download still runs.
    await Image.prefetch(found).catch(asNoAnswer);
    return found;
  };
  return (
    <View style={[!address && styles.sheet, style]}>
      <LoadDataContainerView onFetch={load} onLoadSuccess={(poster) => setAddress(poster)}>
        <Touchable
          accessibilityLabel="长按保存海报"
          activeOpacity={1}
          onLongPress={() => NativeAction.saveToCameraRoll(address)}
        >
          <Picture source={{ uri: address }} resizeMode="contain" style={style} />
        </Touchable>
      </LoadDataContainerView>
    </View>
  );
}

const styles = StyleSheet.create({ sheet: { backgroundColor: 'white' } });
