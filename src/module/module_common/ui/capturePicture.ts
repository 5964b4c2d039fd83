import type { View } from 'react-native';

/** What a view shows, as a PNG picture in Base64. Few pages need it, so its code comes on demand. */
export async function capturePicture(view: View) {
  const { captureRef } = await import('react-native-view-shot');
  return captureRef(view, { format: 'png', quality: 0.8, result: 'base64' });
}
