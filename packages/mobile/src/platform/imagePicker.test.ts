import {launchImageLibraryAsync} from 'expo-image-picker';
import {imagePicker} from './imagePicker.native';

jest.mock('expo-image-picker', () => ({launchImageLibraryAsync: jest.fn()}));
const photos = jest.mocked(launchImageLibraryAsync);

test.each([
  [
    'a photo is chosen',
    () => photos.mockResolvedValue({canceled: false, assets: [{uri: 'photo', width: 1, height: 1}]}),
  ],
  ['the patient cancels', () => photos.mockResolvedValue({canceled: true, assets: null})],
  ['a photo can’t be read', () => photos.mockRejectedValue(new Error('Cannot load representation'))],
])('when %s, an iPhone’s photos have slid away before the app goes on', async (_, end) => {
  jest.useFakeTimers();
  end();
  const goOn = jest.fn();
  imagePicker.choosePhoto().then(goOn, goOn);
  await jest.advanceTimersByTimeAsync(500);
  expect(goOn).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(500);
  expect(goOn).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
