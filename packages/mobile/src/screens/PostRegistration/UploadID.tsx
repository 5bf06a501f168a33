import {StyleSheet, useWindowDimensions} from 'react-native';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import SvgIdUpload from '../../assets/illustrations/SvgIdUpload';
import {Button} from '../../components/Button';
import {KelvoText} from '../../components/KelvoText';
import {Page} from '../../components/Page';
import {t} from '../../i18n/i18n';
import {imagePicker} from '../../platform/imagePicker';
import {currentSession} from '../../state/session/session';
import {useUsers} from '../../state/user/UserContext';
import {useTextScaling} from '../../theme/designTextStyles';

const styles = StyleSheet.create({
  body: {justifyContent: 'center'},
  picture: {alignSelf: 'center'},
});

function useUploadId() {
  const {customers} = useStores();
  const {changeCustomer} = useUsers();

  async function handleIdUpload() {
    const session = currentSession();
    try {
      const photo = await imagePicker.choosePhoto();
      // The photos can stay open for longer than the patient stays signed in.
      if (!photo?.uri || session.isOver) return;
      const {uri, fileName = `image-${Date.now()}`, type = 'image/jpeg'} = photo;
      await changeCustomer(() => customers.uploadProofOfIdentity({uri, name: fileName, type}));
    } catch (error) {
      logFailure('Could not upload the proof of identity', error);
    }
  }

  return {handleIdUpload};
}

/** Asks a new patient for a document with their photo. */
export function UploadID() {
  const {handleIdUpload} = useUploadId();
  const {height} = useWindowDimensions();
  const {getScaledStyles} = useTextScaling();
  return (
    <Page testID="upload-id" bodyStyle={styles.body}>
      <SvgIdUpload style={[styles.picture, {height: 0.35 * height}]} />
      <KelvoText center role="heading" variation="header1" style={getScaledStyles(25, 1.05)}>
        {t('common:uploadID.title')}
      </KelvoText>
      <KelvoText center variation="body2" style={getScaledStyles(14.5, 1.4)}>
        {t('common:uploadID.subtitle')}
      </KelvoText>
      <Button.Primary
        testID="select-id"
        title={t('common:uploadID.actionTitle')}
        titleStyle={getScaledStyles(16)}
        handlePress={handleIdUpload}
      />
      <KelvoText center variation="label" style={getScaledStyles(12, 1.4)}>
        {t('common:uploadID.footerSubtitle')}
      </KelvoText>
    </Page>
  );
}
