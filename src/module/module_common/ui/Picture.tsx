import { useTries } from '@common/helper/failure/tries';
import { Image, type ImageProps } from 'react-native';

export function Picture({ onError, ...props }: ImageProps) {
  const [number, tryLater] = useTries();
  return (
    <Image
      // Phones ask for the same picture only once.
      key={number}
      {...props}
      onError={(event) => {
        tryLater();
        onError?.(event);
      }}
    />
  );
}
