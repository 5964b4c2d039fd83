import { Declined } from '@common/network/failures';
import { inTime } from '@common/network/inTime';
import { drawPicture } from '@common/ui/web/drawPicture';
import { File, Paths } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';

/** The beginnings of pictures in Base64, and the endings by which phones know them. Their photo library takes no others. */
const endings = { iVBOR: 'png', '/9j/': 'jpg', R0lGOD: 'gif', UklGR: 'webp' };

/** Puts a picture into the phone's photo library: from its address, or from one that holds it whole. */
export async function savePicture(address: string) {
  const controller = new AbortController();
  const file = new File(Paths.cache, `${Date.now()}${Math.random()}`);
  try {
    if (address.startsWith('data:')) file.write(address.split(',')[1], { encoding: 'base64' });
    else await inTime(File.downloadFileAsync(address, file, { signal: controller.signal }), 30_000, controller);
    const picture = await file.base64();
    const kind = Object.entries(endings).find(([beginning]) => picture.startsWith(beginning));
    if (!kind) file.write(await drawPicture(picture), { encoding: 'base64' });
    file.rename(`${file.name}.${kind?.[1] ?? 'png'}`);
    // Older phones save even after a refusal, so only a request that fails ends here.
    await requestPermissionsAsync(true, ['photo']).catch(() => Promise.reject(new Declined('申请权限失败')));
    await Asset.create(file.uri);
  } finally {
    if (file.exists) file.delete();
  }
}
