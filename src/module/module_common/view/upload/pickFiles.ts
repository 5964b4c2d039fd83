import type { PickedFile } from '@common/bean/commonBeans';
import { PickerImgaeOptions } from '@common/enum/CommonEnums';
import { Stopped } from '@common/network/failures';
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
    // Files are read while they are sent.
    base64: false,
    // Other devices can't show what new iPhones store.
    preferredAssetRepresentationMode: 'compatible' as ImagePickerOptions['preferredAssetRepresentationMode'],
  };
  const { assets } = await (camera ? ImagePicker.launchCameraAsync : ImagePicker.launchImageLibraryAsync)(options);
  if (!assets) throw new Stopped('cancelled');
  return assets.map(({ uri, fileName, mimeType, fileSize }) => ({
    uri,
    // The school takes films under this name only.
    name: (fileName ?? uri.split('/').pop() ?? '').replace('.MOV', '.mp4'),
    type: mimeType ?? `${kind}/*`,
    size: fileSize ?? 0,
  }));
}
