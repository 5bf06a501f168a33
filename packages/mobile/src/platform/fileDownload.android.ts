import {PermissionsAndroid, Platform} from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';
import type {FileDownload} from './fileDownload';

/** From Android 10 on, an app may add files to the downloads folder without asking. */
const android10 = 29;

export const fileDownload: FileDownload = {
  async askPermission(texts) {
    if (Number(Platform.Version) >= android10) return true;
    const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE, texts);
    return answer === PermissionsAndroid.RESULTS.GRANTED;
  },
  async savePdf({url, title, headers}) {
    const name = `${title}.pdf`;
    await ReactNativeBlobUtil.config({
      addAndroidDownloads: {
        useDownloadManager: true,
        notification: true,
        mediaScannable: true,
        title: name,
        mime: 'application/pdf',
        path: `${ReactNativeBlobUtil.fs.dirs.LegacyDownloadDir}/${name}`,
      },
    }).fetch('GET', url, headers);
  },
  // The patient opens it from a notification.
  stopOpening() {},
};
