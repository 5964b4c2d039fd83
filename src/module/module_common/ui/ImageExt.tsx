import { askLater } from '@common/helper/failure/tries';
import { globalImages } from '@common/res/globalImages';
import { adapterSize } from '@common/style/ScaledStyleSheet';
import { useState } from 'react';
import type { ImageProps } from 'react-native';
import { Picture } from './Picture';

type Source = number | { uri?: string } | null;

interface ImageExtProps extends Pick<ImageProps, 'accessibilityLabel' | 'resizeMode' | 'style' | 'onError'> {
  source?: Source;
  /** Shown when a picture is missing or fails, and on phones also while one from the school loads. */
  errorSource?: number | { uri: string };
  /** Width and height in design points; a `style` that sets them wins. */
  size?: number;
}

export function ImageExt({
  source,
  errorSource = globalImages.module_common_ic_head_default,
  size = 0,
  style,
  resizeMode,
  onError,
  ...props
}: ImageExtProps) {
  const [failed, setFailed] = useState<string>();
  // The app's own pictures have no address.
  const isSent = typeof source === 'object' && source !== null && 'uri' in source;
  const isThere = isSent ? source.uri && source.uri !== failed : Boolean(source);
  return (
    <Picture
      {...props}
      source={isThere ? (source as ImageProps['source']) : errorSource}
      defaultSource={isThere && isSent ? errorSource : undefined}
      // What stands in for a picture shows whole, whatever the shape of its place.
      resizeMode={isThere ? resizeMode : 'contain'}
      style={[size > 0 && { width: adapterSize(size), height: adapterSize(size) }, style]}
      onError={(event) => {
        if (isSent) setFailed(source.uri);
        askLater(() => setFailed(undefined));
        onError?.(event);
      }}
    />
  );
}
