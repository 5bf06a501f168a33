import type {Customer} from '@kelvo/model';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import SvgPrivateToNhs from '../../../assets/illustrations/SvgPrivateToNhs';
import {Button} from '../../../components/Button';
import {CloseButton} from '../../../components/CloseButton';
import {getStepsRemaining} from '../../../components/getStepsRemaining';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {Page} from '../../../components/Page';
import {t} from '../../../i18n/i18n';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {PrivateToNhsSteps} from '../../../state/onboarding/onboardingTypes';
import {useUsers} from '../../../state/user/UserContext';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

const styles = StyleSheet.create({
  picture: {alignSelf: 'center'},
  step: {flexDirection: 'row', alignItems: 'center', gap: Sizing.SM},
  tick: {width: 24},
  label: {flex: 1},
});

/** The first screen that asks for something the patient hasn't given yet. */
function firstScreen(customer: Partial<Customer> = {}) {
  const {mobile, landline, addressLine1, addressPostTown, addressPostcode, gp, nhsNumber, exemptionUpdated} = customer;
  if (!mobile && !landline) return 'EnterContactNumberPrivate';
  if (!addressLine1 || !addressPostTown || !addressPostcode) return 'EnterHomeAddressPrivate';
  if (!gp) return 'GPDetailsPrivate';
  if (!nhsNumber && !exemptionUpdated) return 'EnterNhsNumberPrivate';
  if (!exemptionUpdated) return 'NHSExemptionsPrivate';
  // Whoever has given everything starts again.
  return customer.nominationConsent === true ? 'EnterContactNumberPrivate' : 'NominationPrivate';
}

function usePrivateToNHS() {
  const {customer} = useUsers().userState;
  const {navigate, leave} = useAppNavigation();
  const {stepsCompleted, stepsRemaining} = getStepsRemaining(customer);
  return {
    title: t('common:privateToNhs.title', {count: stepsRemaining}),
    stepsCompleted,
    handleGetStartedPress: () => navigate('Private', {screen: firstScreen(customer)}),
    handleBackNavigation: leave,
  };
}

/** Shows a private patient what the switch to the NHS asks for. */
export function PrivateToNHS() {
  const {title, stepsCompleted, handleGetStartedPress, handleBackNavigation} = usePrivateToNHS();
  const {width, height} = useWindowDimensions();
  return (
    <Page footer={<Button.Primary title={t('common:privateToNhs.buttonTitle')} handlePress={handleGetStartedPress} />}>
      <CloseButton label="navigate back" onPress={handleBackNavigation} />
      <SvgPrivateToNhs style={[styles.picture, {width, height: 0.4 * height}]} />
      <KelvoText center role="heading" variation="header1">
        {title}
      </KelvoText>
      <KelvoText variation="body1">{t('common:privateToNhs.subtitle')}</KelvoText>
      {Object.values(PrivateToNhsSteps).map(step => (
        <View key={step} style={styles.step}>
          <View style={styles.tick}>
            {stepsCompleted.get(step) && (
              <Icon name="check-circle-outline" color={Colours.SUCCESS_700} label="completed" />
            )}
          </View>
          <KelvoText variation="body1" style={styles.label}>
            {t(`common:privateToNhs.steps.${step}`)}
          </KelvoText>
        </View>
      ))}
    </Page>
  );
}
