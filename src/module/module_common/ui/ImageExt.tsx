import { commonImages } from '@common/res/images';
import { adapterSize } from '@common/style/ScaledStyleSheet';
import { useState } from 'react';
import type { ImageProps } from 'react-native';
import { Picture } from './Picture';

type Source = number | { uri?: string } | null;

interface ImageExtProps extends Pick<ImageProps, 'accessibilityLabel' | 'resizeMode' | 'style' | 'onError'> {
  source?: Source;
  /** Shown while a picture from the school loads, and when it is missing or fails. */
  errorSource?: number | { uri: string };
  /** Width and height in design points; a `style` that sets them wins. */
  size?: number;
}

const addressOf = (source?: Source) => (typeof source === 'object' ? source?.uri : undefined);

export function ImageExt({
  source,
  errorSource = commonImages.module_common_ic_head_default,
  size = 0,
  style,
  onError,
  ...props
}: ImageExtProps) {
  const address = addressOf(source);
  const [failed, setFailed] = useState<string>();
  const isThere = typeof source === 'number' || (address && address !== failed);
  const side = adapterSize(size);
  return (
    <Picture
      {...props}
      source={isThere ? (source as ImageProps['source']) : errorSource}
      defaultSource={isThere && address ? errorSource : undefined}
      style={[{ width: side, height: side }, style]}
      onError={(event) => {
        setFailed(address);
        onError?.(event);
      }}
    />
  );
}
