import { NativeAction } from '@common/host/NativeAction';
import { getWindowWidth, isAndroid } from '@common/style/device';
import { useEffect, useState } from 'react';
import { Image } from 'react-native';

/** As wide as the screen, in its own proportions; unseen until these are known, so that it never changes its size. */
export function AdvertPicture({ uri, onLoadEnd }: { uri: string; onLoadEnd(): void }) {
  const [height, setHeight] = useState(0);
  const width = getWindowWidth();
  useEffect(() => {
    Image.getSize(
      uri,
      (pictureWidth, pictureHeight) => setHeight((width * pictureHeight) / pictureWidth),
      () => undefined,
    );
  }, [uri, width]);
  return (
    <Image
      source={{ uri }}
      style={{ width, height: height || width, opacity: height && 1 }}
      onLoadStart={() => isAndroid() && NativeAction.nativeLinkToAppPage()}
      onLoadEnd={onLoadEnd}
    />
  );
}
