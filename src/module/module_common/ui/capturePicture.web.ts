import type { View } from 'react-native';

/** What a view shows, as a PNG picture in Base64. Fails when one of the pictures in it may not be read. */
export async function capturePicture(view: View) {
  const { toPng } = await import('html-to-image');
  const draw = () =>
    toPng(view as unknown as HTMLElement, {
      skipFonts: true,
      pixelRatio: 2,
      // A copy that was loaded to be shown lacks the permission to be read.
      fetchRequestInit: { cache: 'reload' },
      onImageErrorHandler: () => {
        throw new Error('a picture is missing');
      },
    });
  let address = await draw();
  // Safari draws before the pictures in the view's copy are decoded. Two equal ones in a row lack nothing.
  for (let last = '', tries = 0; address !== last && tries < 5; tries++) {
    last = address;
    address = await draw();
  }
  return address.split(',')[1];
}
