import {
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import type {ImagePicker, Photo} from './imagePicker';

export const imagePicker: ImagePicker = {
  async takePhoto() {
    const {granted} = await requestCameraPermissionsAsync();
    return granted ? firstPhoto(await launchCameraAsync({mediaTypes: 'images'})) : undefined;
  },
  choosePhoto: async () => firstPhoto(await launchImageLibraryAsync({mediaTypes: 'images'})),
};

function firstPhoto({assets}: ImagePickerResult): Photo | undefined {
  const asset = assets?.[0];
  return asset && {uri: asset.uri, fileName: asset.fileName ?? undefined, type: asset.mimeType};
}
