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
    return granted ? firstPhoto(launchCameraAsync({mediaTypes: 'images'})) : undefined;
  },
  choosePhoto: () => firstPhoto(launchImageLibraryAsync({mediaTypes: 'images'})),
};

async function firstPhoto(picked: Promise<ImagePickerResult>): Promise<Photo | undefined> {
  try {
    const asset = (await picked).assets?.[0];
    return asset && {uri: asset.uri, fileName: asset.fileName ?? undefined, type: asset.mimeType};
  } finally {
    await slidAway();
  }
}
