import {File, Paths} from 'expo-file-system';
import ReactNativeBlobUtil from 'react-native-blob-util';
import type {FileDownload} from './fileDownload';

let reader = {};

export const fileDownload: FileDownload = {
  askPermission: async () => true,
  async savePdf({url, title, headers}) {
    const asker = reader;
    const place = new File(Paths.document, `${title}.pdf`);
    const file = await File.downloadFileAsync(url, place, {headers, idempotent: true});
    if (asker === reader)
      await ReactNativeBlobUtil.ios.presentPreview(decodeURIComponent(file.uri.replace('file://', '')));
  },
  stopOpening() {
    reader = {};
  },
};
