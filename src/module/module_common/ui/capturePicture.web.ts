import type { View } from 'react-native';

/** What a view shows, as a PNG picture in Base64. Fails when one of the pictures in it may not be read. */
export async function capturePicture(view: View) {
  const { toPng } = await import('html-to-image');
  const address = await toPng(view as unknown as HTMLElement, {
    skipFonts: true,
    pixelRatio: 2,
    // A copy that was loaded to be shown lacks the permission to be read.
    fetchRequestInit: { cache: 'reload' },
    onImageErrorHandler: () => {
      throw new Error('a picture is missing');
    },
  });
  return address.split(',')[1];
}
