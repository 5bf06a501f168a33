import type {ReactNode} from 'react';
import {Platform, StyleSheet, View} from 'react-native';
import {logFailure} from '../api/logFailure';
import {imagePicker, type Photo} from '../platform/imagePicker';
import {useAppNavigation} from '../state/navigation/navigation';
import {useProfile} from '../state/profile/ProfileContext';
import {ProfileReducerActionType} from '../state/profile/profileReducer';
import {unlessOver} from '../state/session/session';
import {Sizing} from '../theme/sizing';
import {Button} from './Button';
import {Sheet} from './Sheet';
import {SheetHeader} from './SheetHeader';
import {holdSheets} from './sheetTurns';
import {useStepAside} from './useStepAside';

type ImageSelectorModalProps = {
  isOpen: boolean;
  onClose: () => void;
  title: string;
  /** Stands above the buttons. */
  children?: ReactNode;
  testID?: string;
};

const styles = StyleSheet.create({
  body: {paddingHorizontal: Sizing.MD, paddingTop: Sizing.MD},
  buttons: {marginTop: Sizing.MD, gap: Sizing.SM, paddingBottom: Platform.OS === 'ios' ? Sizing.MD : 0},
});

/** Takes a photo as evidence of an exemption and leads to the screen that sends it. */
export function ImageSelectorModal({isOpen, onClose, title, children, testID}: ImageSelectorModalProps) {
  const {dispatchProfile} = useProfile();
  const {navigate} = useAppNavigation();
  const {stepAsideFor, ...sheet} = useStepAside(isOpen);

  async function takeOver(pick: () => Promise<Photo | undefined>) {
    // Something may fail meanwhile, and an iPhone couldn't tell of it beneath the camera.
    const letSheetsShow = holdSheets();
    try {
      // The camera can stay open for longer than the patient stays signed in.
      const photo = await unlessOver(pick().finally(letSheetsShow));
      if (!photo?.uri) return;
      dispatchProfile({type: ProfileReducerActionType.setExemptionPhotoEvidence, payload: photo});
      onClose();
      navigate('Profile', {screen: 'ExemptionPhotoEvidence'});
    } catch (error) {
      logFailure('Could not pick a photo', error);
    }
  }

  return (
    <Sheet {...sheet} onClose={onClose} testID={testID}>
      <SheetHeader title={title} onClose={onClose} />
      <View style={styles.body}>
        {children}
        <View style={styles.buttons}>
          <Button.Secondary
            title="Take photo"
            handlePress={() => stepAsideFor(() => takeOver(imagePicker.takePhoto))}
          />
          <Button.Secondary
            title="Choose existing"
            handlePress={() => stepAsideFor(() => takeOver(imagePicker.choosePhoto))}
          />
        </View>
      </View>
    </Sheet>
  );
}
