import {useCallback} from 'react';
import {StyleSheet, useWindowDimensions} from 'react-native';
import {logFailure} from '../../../api/logFailure';
import {useStores} from '../../../api/StoresContext';
import SvgNhsNumberPrompt from '../../../assets/illustrations/SvgNhsNumberPrompt';
import {BannerLink, KelvoBanner} from '../../../components/Banner';
import {Button} from '../../../components/Button';
import {EnterNhsNumberForm} from '../../../components/EnterNhsNumberForm';
import {KelvoText} from '../../../components/KelvoText';
import {openInAppBrowser} from '../../../components/openInAppBrowser';
import {Page} from '../../../components/Page';
import {t} from '../../../i18n/i18n';
import {settings} from '../../../platform/settings';
import {AsyncCallStatus, useAsync} from '../../../state/async/useAsync';
import {validateNhsNumberRequired} from '../../../state/forms/registrationForms';
import {useValidatedForm} from '../../../state/forms/useValidatedForm';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useUsers} from '../../../state/user/UserContext';
import {Colours} from '../../../theme/colours';

const findNumberPage = `${settings.nhsSite}/nhs-services/online-services/find-nhs-number/`;

const styles = StyleSheet.create({
  picture: {alignSelf: 'center'},
  ten: {fontWeight: 'bold'},
  disabled: {backgroundColor: Colours.TEAL_800_DISABLED, opacity: 0.25},
});

function useNhsNumberRequired() {
  const {customers} = useStores();
  const {changeCustomer} = useUsers();
  const {navigate, isFocused} = useAppNavigation();
  const form = useValidatedForm(validateNhsNumberRequired, {mode: 'onChange', defaultValues: {nhsNumber: ''}});

  const update = useCallback(
    async (nhsNumber: string) => {
      try {
        await changeCustomer(
          () => customers.updateNhsNumber(nhsNumber),
          () => ({toProvideNhsNumber: false}),
        );
        if (isFocused()) navigate('Main', {screen: 'OrdersMain'});
      } catch (error) {
        logFailure('Failed to update the NHS number', error);
      }
    },
    [customers, changeCustomer, navigate, isFocused],
  );
  const {status, execute} = useAsync(update, false);
  return {
    form,
    isPending: status === AsyncCallStatus.pending,
    submit: form.handleSubmit(({nhsNumber}) => execute(nhsNumber)),
  };
}

/** Stands in place of the orders while the pharmacy can't tell the patient's NHS number. */
export function NhsNumberRequired() {
  const {form, isPending, submit} = useNhsNumberRequired();
  const {width} = useWindowDimensions();
  return (
    <Page
      testID="nhs-number-required"
      footer={
        <Button.Primary
          title={t('order:nhsNumberRequired.buttonTitle')}
          disabled={!form.formState.isValid || isPending}
          disabledStyle={styles.disabled}
          inProgress={isPending}
          onPress={submit}
          testID="nhs-number-required-button"
        />
      }
    >
      <SvgNhsNumberPrompt style={[styles.picture, {height: width * 0.4}]} />
      <KelvoText center role="heading" variation="header2">
        {t('order:nhsNumberRequired.subtitle')}
      </KelvoText>
      <KelvoText variation="body2">{t('order:nhsNumberRequired.unableToVerify')}</KelvoText>
      <KelvoBanner variation="info" onPress={() => openInAppBrowser(findNumberPage)}>
        <BannerLink arrow="arrow-top-right">
          <KelvoText variation="body2" color={Colours.INFO_700}>
            {t('order:nhsNumberRequired.find')}
          </KelvoText>
        </BannerLink>
      </KelvoBanner>
      <EnterNhsNumberForm inApp form={form} />
      <KelvoText variation="body2" style={styles.ten}>
        {t('order:nhsNumberRequired.ten')}
      </KelvoText>
      <KelvoText variation="body2">{t('order:nhsNumberRequired.found')}</KelvoText>
    </Page>
  );
}
