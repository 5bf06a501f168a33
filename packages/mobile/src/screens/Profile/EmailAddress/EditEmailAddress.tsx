import {type ComponentProps, useRef} from 'react';
import type {TextInput} from 'react-native';
import {KelvoBanner} from '../../../components/Banner';
import {Button} from '../../../components/Button';
import {KelvoText} from '../../../components/KelvoText';
import {KelvoTextInput} from '../../../components/KelvoTextInput';
import {Page} from '../../../components/Page';
import {t} from '../../../i18n/i18n';
import {EmailAddressHeader} from './EmailAddressHeader';
import {useEditEmailAddress} from './useEditEmailAddress';

const AddressInput = (props: ComponentProps<typeof KelvoTextInput>) => (
  <KelvoTextInput
    keyboardType="email-address"
    textContentType="emailAddress"
    autoComplete="email"
    autoCapitalize="none"
    autoCorrect={false}
    {...props}
  />
);

export function EditEmailAddress() {
  const {current, newEmail, setNewEmail, confirmNewEmail, setConfirmNewEmail, error, handleContinue} =
    useEditEmailAddress();
  const confirmation = useRef<TextInput>(null);
  return (
    <Page
      footer={
        <Button.Primary
          title={t('profile:editEmail.continueButtonTitle')}
          handlePress={handleContinue}
          testID="continue-edit-email-button"
        />
      }
    >
      {current && <EmailAddressHeader email={current} />}
      <KelvoText variation="title2">{t('profile:editEmail.confirmSubtitle')}</KelvoText>
      <AddressInput
        placeholder={t('profile:editEmail.newEmailAddressLabel')}
        value={newEmail}
        onChangeText={setNewEmail}
        error={Boolean(error)}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => confirmation.current?.focus()}
        testID="new-email-address-input"
      />
      <AddressInput
        ref={confirmation}
        placeholder={t('profile:editEmail.confirmEmailAddressLabel')}
        value={confirmNewEmail}
        onChangeText={setConfirmNewEmail}
        error={Boolean(error)}
        errorMessage={error}
        returnKeyType="done"
        onSubmitEditing={handleContinue}
        testID="confirm-email-address-input"
      />
      <KelvoBanner variation="caution" testID="edit-email-warning-banner">
        <KelvoText variation="title2">{t('profile:editEmail.banner.title')}</KelvoText>
        <KelvoText variation="body2">{t('profile:editEmail.banner.body')}</KelvoText>
      </KelvoBanner>
    </Page>
  );
}
