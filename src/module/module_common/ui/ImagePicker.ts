type Library = typeof import('expo-image-picker');

/** The system's camera and photo library; few pages need them, so their code comes on demand. */
export const ImagePicker = {
  launchCameraAsync: async (...options: Parameters<Library['launchCameraAsync']>) =>
    (await import('expo-image-picker')).launchCameraAsync(...options),
  launchImageLibraryAsync: async (...options: Parameters<Library['launchImageLibraryAsync']>) =>
    (await import('expo-image-picker')).launchImageLibraryAsync(...options),
};
