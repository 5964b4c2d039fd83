import { useTries } from '@common/helper/failure/tries';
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
  const [number, tryLater] = useTries();
  const [space, setSpace] = useState<Size>();
  const [size, setSize] = useState<Size>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: each number is another try
  useEffect(() => {
    if (!space) return;
    if (!uri) return setSize(space);
    let isCurrent = true;
    const measured = (width: number, height: number) => isCurrent && setSize(sizeIn(space, { width, height }));
    Image.getSize(uri, measured, tryLater);
    return () => {
      isCurrent = false;
    };
  }, [uri, space, number, tryLater]);

  return (
    <Image
      key={number}
      {...props}
      source={source}
      style={[size && size.width > 0 && size.height > 0 && size, style]}
      onLayout={({ nativeEvent }) => setSpace(nativeEvent.layout)}
    />
  );
}
