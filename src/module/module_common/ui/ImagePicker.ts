import { Declined } from '@common/network/failures';

type Library = typeof import('expo-image-picker');

/** The system's camera and photo library; few pages need them, so their code comes on demand. */
export const ImagePicker = {
  async launchCameraAsync(...options: Parameters<Library['launchCameraAsync']>) {
    const { requestCameraPermissionsAsync, launchCameraAsync } = await import('expo-image-picker');
    const { granted } = await requestCameraPermissionsAsync();
    // An iPhone asks only once.
    if (!granted) throw new Declined('请先在手机的“设置”中允许使用相机');
    return launchCameraAsync(...options);
  },
  launchImageLibraryAsync: async (...options: Parameters<Library['launchImageLibraryAsync']>) =>
    (await import('expo-image-picker')).launchImageLibraryAsync(...options),
};
