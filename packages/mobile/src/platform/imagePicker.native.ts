import {
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import type {ImagePicker, Photo} from './imagePicker';
import {slidAway} from './slidAway';

export const imagePicker: ImagePicker = {
  async takePhoto() {
    const {granted} = await requestCameraPermissionsAsync();
    return granted ? firstPhoto(await launchCameraAsync({mediaTypes: 'images'})) : undefined;
  },
  choosePhoto: async () => firstPhoto(await launchImageLibraryAsync({mediaTypes: 'images'})),
};

async function firstPhoto({assets}: ImagePickerResult): Promise<Photo | undefined> {
  const asset = assets?.[0];
  if (!asset) await slidAway();
  return asset && {uri: asset.uri, fileName: asset.fileName ?? undefined, type: asset.mimeType};
}
