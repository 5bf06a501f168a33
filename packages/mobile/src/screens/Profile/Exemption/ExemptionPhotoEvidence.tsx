import {useState} from 'react';
import {Image, StyleSheet} from 'react-native';
import {logFailure} from '../../../api/logFailure';
import {useStores} from '../../../api/StoresContext';
import {Button} from '../../../components/Button';
import {Page} from '../../../components/Page';
import {t} from '../../../i18n/i18n';
import type {Photo} from '../../../platform/imagePicker';
import {showToast} from '../../../platform/toast';
import {AsyncCallStatus, useAsync} from '../../../state/async/useAsync';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useProfile} from '../../../state/profile/ProfileContext';
import {useUsers} from '../../../state/user/UserContext';
import {EvidenceSelector} from './EvidenceSelector';

const styles = StyleSheet.create({
  photo: {width: '100%', aspectRatio: 1},
});

function useUploadEvidence() {
  const {customers} = useStores();
  const {changeCustomer} = useUsers();
  const {navigate, isFocused} = useAppNavigation();

  const {status, execute} = useAsync(async ({uri, fileName, type = 'image/jpeg'}: Photo) => {
    try {
      const name = fileName ?? `image-${new Date().toISOString()}`;
      await changeCustomer(() => customers.uploadExemptionEvidence({uri, name, type}), ['exemptionEvidenceFileId']);
      showToast({type: 'success', text1: t('profile:exemptionPhotoEvidence.uploadedToast')});
      if (isFocused()) navigate('Profile', {screen: 'MedicalInfo'});
    } catch (error) {
      logFailure('Error uploading evidence file', error);
      showToast({type: 'warning', text1: t('profile:exemptionPhotoEvidence.uploadFailedToast')});
    }
  }, false);
  return {upload: execute, isUploading: status === AsyncCallStatus.pending};
}

/** Shows the photo that the patient has picked before it is sent. */
export function ExemptionPhotoEvidence() {
  const photo = useProfile().profileState.exemptionPhotoEvidence;
  const {upload, isUploading} = useUploadEvidence();
  const [isSelectorOpen, setIsSelectorOpen] = useState(false);
  if (!photo) return null;
  return (
    <Page
      footer={
        <>
          <Button.Primary
            title={t('profile:exemptionPhotoEvidence.submit')}
            handlePress={() => upload(photo)}
            disabled={isUploading}
            inProgress={isUploading}
            testID="upload-evidence-button"
          />
          <Button.Secondary
            title={t('profile:exemptionPhotoEvidence.upload')}
            handlePress={() => setIsSelectorOpen(true)}
            disabled={isUploading}
            testID="change-evidence-button"
          />
        </>
      }
      testID="exemption-photo-evidence"
    >
      <Image source={{uri: photo.uri}} resizeMode="cover" style={styles.photo} />
      <EvidenceSelector isOpen={isSelectorOpen} onClose={() => setIsSelectorOpen(false)} />
    </Page>
  );
}
