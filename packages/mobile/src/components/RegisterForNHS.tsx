import {StyleSheet, View} from 'react-native';
import {t} from '../i18n/i18n';
import {useAppNavigation} from '../state/navigation/navigation';
import {useUsers} from '../state/user/UserContext';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {Benefit} from './Benefit';
import {Button} from './Button';
import {getStepsRemaining} from './getStepsRemaining';
import {KelvoText} from './KelvoText';

type RegisterForNHSProps = {
  /** A bordered card, or else a plain section with a larger title. */
  isCard?: boolean;
  isGuest: boolean;
};

const styles = StyleSheet.create({
  section: {marginTop: Sizing.LG, marginBottom: Sizing.MD},
  card: {
    padding: Sizing.MD,
    backgroundColor: Colours.GREY_12,
    borderWidth: 0.5,
    borderColor: Colours.NAVY_100,
    borderRadius: 4,
  },
  benefits: {marginRight: Sizing.SM},
  benefit: {marginLeft: 12},
  benefitInCard: {marginLeft: Sizing.SM},
  steps: {marginTop: Sizing.MD, fontWeight: '700'},
  button: {marginTop: Sizing.MD},
});

/** From here on a private patient has begun to register: the prompt counts what is left. */
const STEPS_LEFT_ONCE_BEGUN = 3;

/** Invites a guest to open a full account, and a private patient to register for NHS services. */
export function RegisterForNHS({isCard = true, isGuest}: RegisterForNHSProps) {
  const {navigate} = useAppNavigation();
  const {userState} = useUsers();
  const {stepsRemaining} = getStepsRemaining(userState.customer);
  const hasBegun = !isGuest && stepsRemaining <= STEPS_LEFT_ONCE_BEGUN;
  const benefits = t(isGuest ? 'common:registerForNhs.benefitsGuest' : 'common:registerForNhs.benefitsPrivate', {
    returnObjects: true,
  });

  const register = () =>
    isGuest ? navigate('Guest', {screen: 'GuestSetPassword'}) : navigate('General', {screen: 'PrivateToNhs'});

  return (
    <View style={[styles.section, isCard && styles.card]} testID="register-for-access">
      <KelvoText variation={isCard ? 'header2' : 'header1'} center={!isCard} testID="register-for-access-title">
        {t(isGuest ? 'common:registerForNhs.titleGuest' : 'common:registerForNhs.title')}
      </KelvoText>
      <View style={styles.benefits}>
        {benefits.map(benefit => (
          <Benefit
            key={benefit}
            text={benefit}
            iconSize={isCard ? 22 : 26}
            variation={isCard ? 'label' : 'body2'}
            textStyle={isCard ? styles.benefitInCard : styles.benefit}
          />
        ))}
      </View>
      {hasBegun && (
        <KelvoText center variation="title2" style={styles.steps}>
          {t('common:registerForNhs.stepsRemaining', {count: stepsRemaining})}
        </KelvoText>
      )}
      <Button.Primary
        title={t(
          isGuest
            ? 'common:registerForNhs.buttonTitleGuest'
            : hasBegun
              ? 'common:registerForNhs.completeRegistration'
              : 'common:registerForNhs.buttonTitle',
        )}
        onPress={register}
        containerStyle={styles.button}
        testID="register-for-access-button"
      />
    </View>
  );
}
