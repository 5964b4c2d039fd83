import { getWindowWidth } from '@common/style/device';
import { useEffect, useState } from 'react';
import { Image, type ImageProps } from 'react-native';

interface Size {
  width: number;
  height: number;
}

interface AutoSizeImageProps extends Pick<ImageProps, 'style' | 'onError' | 'onLoadEnd' | 'accessibilityLabel'> {
  source: number | { uri: string };
}

/** As large as the picture's proportions allow in the space that it was given. */
function sizeIn({ width, height }: Size, picture: Size): Size {
  const ratio = picture.width / picture.height;
  if (width > 0) return { width, height: width / ratio };
  if (height > 0) return { width: height * ratio, height };
  const own = Math.min(getWindowWidth(), picture.width);
  return { width: own, height: own / ratio };
}

/** A picture that takes its height from its width and its own proportions. */
export function AutoSizeImage({ source, style, ...props }: AutoSizeImageProps) {
  const uri = typeof source === 'object' ? source.uri : undefined;
  const [space, setSpace] = useState<Size>();
  const [size, setSize] = useState<Size>();

  useEffect(() => {
    if (!space) return;
    if (!uri) return setSize(space);
    let isCurrent = true;
    const measured = (width: number, height: number) => isCurrent && setSize(sizeIn(space, { width, height }));
    // A picture that fails tells so through `onError`.
    Image.getSize(uri, measured, () => undefined);
    return () => {
      isCurrent = false;
    };
  }, [uri, space]);

  return (
    <Image
      {...props}
      source={source}
      style={[size && size.width > 0 && size.height > 0 && size, style]}
      onLayout={({ nativeEvent }) => setSpace(nativeEvent.layout)}
    />
  );
}
