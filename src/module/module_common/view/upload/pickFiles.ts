import type { PickedFile } from '@common/bean/commonBeans';
import { PickerImgaeOptions } from '@common/enum/CommonEnums';
import { Stopped } from '@common/network/failures';
import { isAndroid } from '@common/style/device';
import { ImagePicker } from '@common/ui';
import type { ImagePickerOptions } from 'expo-image-picker';

export interface Picking {
  kind: 'image' | 'video';
  camera?: boolean;
  several?: boolean;
}

/** Opens the phone's camera or library. Fails when the user picks nothing. */
export async function pickFiles({ kind, camera, several = false }: Picking): Promise<PickedFile[]> {
  const options: ImagePickerOptions = {
    ...PickerImgaeOptions,
    mediaTypes: `${kind}s`,
    allowsMultipleSelection: several,
    // Below 1 Android writes its pictures anew: else it hands out HEIF, which the teachers' browsers cannot show.
    quality: isAndroid() ? 0.9 : 1,
    // Files are read while they are sent.
    base64: false,
    // Other devices can't show what new iPhones store.
    preferredAssetRepresentationMode: 'compatible' as ImagePickerOptions['preferredAssetRepresentationMode'],
  };
  const { assets } = await (camera ? ImagePicker.launchCameraAsync : ImagePicker.launchImageLibraryAsync)(options);
  if (!assets) throw new Stopped('cancelled');
  return assets.map(({ uri, fileName, mimeType, fileSize }) => {
    const name = fileName ?? uri.split('/').pop() ?? '';
    // All but PNG is JPEG then, and still told to be what it was.
    const isRewritten = isAndroid() && kind === 'image' && mimeType !== 'image/png';
    return {
      uri,
      // The school takes films under this name only.
      name: isRewritten ? name.replace(/(\.\w+)?$/, '.jpg') : name.replace('.MOV', '.mp4'),
      type: isRewritten ? 'image/jpeg' : (mimeType ?? `${kind}/*`),
      size: fileSize ?? 0,
    };
  });
}
