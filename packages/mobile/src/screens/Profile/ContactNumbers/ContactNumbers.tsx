import {StyleSheet, View} from 'react-native';
import {KelvoBanner} from '../../../components/Banner';
import {Button} from '../../../components/Button';
import {KelvoText} from '../../../components/KelvoText';
import {KelvoTextInput} from '../../../components/KelvoTextInput';
import {Page} from '../../../components/Page';
import {t} from '../../../i18n/i18n';
import {useTextField} from '../../../state/forms/useTextField';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {type NumbersForm, useContactNumbers} from './useContactNumbers';

const styles = StyleSheet.create({
  row: {gap: Sizing.XS, paddingBottom: Sizing.MD, borderBottomWidth: 0.5, borderBottomColor: Colours.NAVY_100},
  change: {gap: Sizing.SM},
});

const PhoneNumberRow = ({title, number}: {title: string; number: string}) => (
  <View style={styles.row}>
    <KelvoText variation="title2" color={Colours.NAVY_400}>
      {title}
    </KelvoText>
    <KelvoText variation="body1">{number}</KelvoText>
  </View>
);

interface NewNumberProps {
  form: NumbersForm;
  name: 'mobile' | 'landline';
  question: string;
  label: string;
  /** Shown whatever is wrong with the number. */
  error: string;
}

function NewNumber({form, name, question, label, error}: NewNumberProps) {
  const field = useTextField(form, name);
  return (
    <View style={styles.change}>
      <KelvoText variation="title1" testID={`${name}-number`}>
        {question}
      </KelvoText>
      <KelvoTextInput
        {...field}
        placeholder={label}
        error={Boolean(field.error)}
        errorMessage={error}
        keyboardType="phone-pad"
        autoComplete="tel"
        textContentType="telephoneNumber"
        testID={`${name}-number-input`}
      />
    </View>
  );
}

/** How the pharmacy reaches the patient. A field that is left empty keeps the number that it has. */
export function ContactNumbers() {
  const {form, mobile, landline, isEditable, isAddingMobile, isSaving, handleContinue} = useContactNumbers();
  const change = isAddingMobile ? 'mobileAdd' : 'mobileChange';
  return (
    <Page
      footer={
        <Button.Primary
          title="Continue"
          handlePress={handleContinue}
          disabled={isSaving}
          inProgress={isSaving}
          testID="continue-button"
        />
      }
      testID="contact-numbers"
    >
      {mobile && <PhoneNumberRow title={t('profile:profile.contactNumbers.mobileNumber')} number={mobile} />}
      {isEditable && (
        <NewNumber
          form={form}
          name="mobile"
          question={t(`profile:profile.contactNumbers.${change}`)}
          label={t('profile:profile.contactNumbers.newMobile')}
          error={t('profile:profile.contactNumbers.mobileError')}
        />
      )}
      <KelvoBanner variation="info">
        <KelvoText variation="title2">{t(`profile:profile.contactNumbers.${change}BannerTitle`)}</KelvoText>
        <KelvoText variation="body2">{t(`profile:profile.contactNumbers.${change}BannerBody`)}</KelvoText>
      </KelvoBanner>
      {landline && (
        <PhoneNumberRow
          title={t('profile:profile.contactNumbers.landlineNumber')}
          number={landline.replace('+44', '0')}
        />
      )}
      {landline && isEditable && (
        <NewNumber
          form={form}
          name="landline"
          question={t('profile:profile.contactNumbers.landlineChange')}
          label={t('profile:profile.contactNumbers.newLandline')}
          error={t('profile:profile.contactNumbers.landlineError')}
        />
      )}
    </Page>
  );
}
