import {Image, Pressable, StyleSheet, View} from 'react-native';
import SvgKelvoLogoSmall from '../../assets/illustrations/SvgKelvoLogoSmall';
import SvgVerticalDividerSmall from '../../assets/illustrations/SvgVerticalDividerSmall';
import {Icon} from '../../components/Icon';
import {KelvoText} from '../../components/KelvoText';
import {outOfReach} from '../../components/outOfReach';
import {t} from '../../i18n/i18n';
import {useCheckoutCtx} from '../../state/checkoutV3/CheckoutV3Context';
import {
  CheckoutV3ReducerActionType,
  type CheckoutV3Step,
  ExitCheckoutScreen,
  NUM_OF_CHECKOUT_STEPS,
} from '../../state/checkoutV3/checkoutV3Reducer';
import {usePayment} from '../../state/payment/PaymentContext';
import {useOrderCheckoutMetaData} from '../../state/queries/checkoutQueries';
import {useUsers} from '../../state/user/UserContext';
import {Colours} from '../../theme/colours';
import {useScreenInsets} from '../../theme/ScreenInsets';
import {Sizing} from '../../theme/sizing';

const ROW = 48;
const STEPS = 4;
/** How high it is, under the status bar. */
export const CHECKOUT_BAR = ROW + Sizing.XS + STEPS;

const styles = StyleSheet.create({
  bar: {backgroundColor: Colours.WHITE},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: ROW,
    paddingHorizontal: Sizing.MD,
  },
  logos: {flexDirection: 'row', alignItems: 'center', gap: Sizing.XS},
  mark: {height: 25},
  divider: {height: 25, width: 17},
  clinic: {height: 25, width: 100},
  steps: {flexDirection: 'row', gap: Sizing.XS, marginTop: Sizing.XS},
  step: {flex: 1, height: STEPS, backgroundColor: Colours.TEAL_100},
  reached: {backgroundColor: Colours.TEAL_800},
});

/** The head of every step: whose order it is, how far the patient has come, and the way out. */
export function CheckoutHeaderBar() {
  const {checkoutState, dispatchCheckout} = useCheckoutCtx();
  const {isGuest} = useUsers().userState;
  const {isPaying} = usePayment();
  const {top} = useScreenInsets();
  const provider = useOrderCheckoutMetaData().data?.healthcareProvider;
  const logo = provider?.configuration?.branding?.logoImageDark;

  const askToLeave = () =>
    dispatchCheckout({
      type: CheckoutV3ReducerActionType.setExitCheckoutModalVisibility,
      payload: {leavingCheckoutScreen: ExitCheckoutScreen.OrderMain},
    });

  return (
    <View {...(isPaying && outOfReach)} style={[styles.bar, {paddingTop: top}]}>
      <View style={styles.row}>
        <View style={styles.logos}>
          <SvgKelvoLogoSmall style={styles.mark} />
          {provider?.isPrivateProvider && (
            <>
              <SvgVerticalDividerSmall style={styles.divider} />
              <Image
                source={{uri: logo}}
                resizeMode="contain"
                alt={provider.patientFacingName || provider.name}
                style={styles.clinic}
                testID="hcpLogo"
              />
            </>
          )}
        </View>
        {!provider?.isPrivateProvider && <KelvoText variation="T1">{t('checkout:navigation.header.title')}</KelvoText>}
        {isGuest ? (
          <KelvoText />
        ) : (
          <Pressable
            role="button"
            aria-label={t('checkout:exitCheckoutModal.title')}
            hitSlop={12}
            onPress={askToLeave}
            testID="cko-exit-icon"
          >
            <Icon name="close" />
          </Pressable>
        )}
      </View>
      <Steps activeStep={checkoutState.activeStep} />
    </View>
  );
}

const steps = Array.from({length: NUM_OF_CHECKOUT_STEPS}, (_, index) => index + 1);

const Steps = ({activeStep}: {activeStep: CheckoutV3Step}) => (
  <View
    accessible
    role="progressbar"
    aria-label={t('checkout:navigation.header.title')}
    aria-valuemin={0}
    aria-valuemax={NUM_OF_CHECKOUT_STEPS}
    aria-valuenow={activeStep}
    style={styles.steps}
    testID="cko-steps"
  >
    {steps.map(step => (
      <View key={step} style={[styles.step, step <= activeStep && styles.reached]} testID="cko-step" />
    ))}
  </View>
);
