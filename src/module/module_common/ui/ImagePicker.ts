type Library = typeof import('expo-image-picker');

/** The system's camera and photo library; few pages need them, so their code comes on demand. */
export const ImagePicker = {
  async launchCameraAsync(...options: Parameters<Library['launchCameraAsync']>) {
    const { requestCameraPermissionsAsync, launchCameraAsync } = await import('expo-image-picker');
    await requestCameraPermissionsAsync();
    return launchCameraAsync(...options);
  },
  launchImageLibraryAsync: async (...options: Parameters<Library['launchImageLibraryAsync']>) =>
    (await import('expo-image-picker')).launchImageLibraryAsync(...options),
};
