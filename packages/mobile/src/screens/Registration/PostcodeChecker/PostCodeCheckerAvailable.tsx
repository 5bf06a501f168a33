import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Postie from '../../../assets/illustrations/Postie';
import Scooter from '../../../assets/illustrations/Scooter';
import {BannerLink, KelvoBanner} from '../../../components/Banner';
import {Bold} from '../../../components/Bold';
import {Button} from '../../../components/Button';
import {Icon, type IconName} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {Page} from '../../../components/Page';
import {t} from '../../../i18n/i18n';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useOnboarding} from '../../../state/onboarding/OnboardingContext';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {DifferentAddressModal} from './DifferentAddressModal';

const styles = StyleSheet.create({
  picture: {marginHorizontal: -Sizing.MD, marginTop: -Sizing.MD},
  news: {alignItems: 'center', gap: Sizing.SM},
  rule: {alignSelf: 'center', width: Sizing.XL, height: 1, backgroundColor: Colours.NAVY_100},
  offer: {flexDirection: 'row', alignItems: 'center', gap: Sizing.SM},
  name: {flex: 1},
  details: {marginTop: Sizing.SM},
});

interface Offer {
  icon: IconName;
  name: string;
  price: string;
  details?: ReactNode;
}

const sameDay: Offer[] = [
  {
    icon: 'moped',
    name: t('register:postcodeChecker.postcodeCheckerAvailable.realtime.sameAndPreferred'),
    price: t('register:postcodeChecker.postcodeCheckerAvailable.realtime.sameAndPreferredPrice'),
    details: (
      <>
        {t('register:postcodeChecker.postcodeCheckerAvailable.realtime.our')}
        <Bold>{t('register:postcodeChecker.postcodeCheckerAvailable.realtime.fastest')}</Bold>
        {t('register:postcodeChecker.postcodeCheckerAvailable.realtime.and')}
        <Bold>{t('register:postcodeChecker.postcodeCheckerAvailable.realtime.flexibleDevivery')}</Bold>
        {t('register:postcodeChecker.postcodeCheckerAvailable.realtime.sameAndPreferredInfo')}
      </>
    ),
  },
  {
    icon: 'truck-fast',
    name: t('register:postcodeChecker.postcodeCheckerAvailable.realtime.postal'),
    price: t('register:postcodeChecker.postcodeCheckerAvailable.realtime.postalPrice'),
  },
];

const postal: Offer[] = [
  {
    icon: 'truck',
    name: t('register:postcodeChecker.postcodeCheckerAvailable.postal.standardPostal'),
    price: t('register:postcodeChecker.postcodeCheckerAvailable.postal.standardPostalPrice'),
    details: (
      <>
        {t('register:postcodeChecker.postcodeCheckerAvailable.postal.ourFree')}
        <Bold>{t('register:postcodeChecker.postcodeCheckerAvailable.postal.48HourTracked')}</Bold>
        {t('register:postcodeChecker.postcodeCheckerAvailable.postal.standardPostalInfo')}
      </>
    ),
  },
  {
    icon: 'truck-fast',
    name: t('register:postcodeChecker.postcodeCheckerAvailable.postal.expressPostal'),
    price: t('register:postcodeChecker.postcodeCheckerAvailable.postal.expressPostalPrice'),
    details: (
      <>
        {t('register:postcodeChecker.postcodeCheckerAvailable.postal.weOffer')}
        <Bold>{t('register:postcodeChecker.postcodeCheckerAvailable.postal.24HourTracked')}</Bold>
        {t('register:postcodeChecker.postcodeCheckerAvailable.postal.expressPostalInfo')}
      </>
    ),
  },
];

const OfferBanner = ({icon, name, price, details}: Offer) => (
  <KelvoBanner hideLogo variation="success">
    <View style={styles.offer}>
      <Icon name={icon} size={20} color={Colours.SUCCESS_800} />
      <KelvoText variation="title2" style={styles.name}>
        {name}
        <KelvoText variation="body2">{price}</KelvoText>
      </KelvoText>
    </View>
    {details && (
      <KelvoText variation="body2" style={styles.details}>
        {details}
      </KelvoText>
    )}
  </KelvoBanner>
);

function Question({text, onPress, testID}: {text: string; onPress: () => void; testID: string}) {
  return (
    <KelvoBanner variation="info" onPress={onPress} testID={testID}>
      <BannerLink arrow="chevron-right" size={26}>
        <KelvoText variation="body2" color={Colours.INFO_700}>
          {text}
        </KelvoText>
      </BannerLink>
    </KelvoBanner>
  );
}

const withOneSpace = (postcode: string) => postcode.toUpperCase().replace(/\s*(\d\D*)$/, ' $1');

interface PostCodeCheckerAvailableProps {
  /** Without `isRealTime` only the post delivers there. */
  route: {params?: {isRealTime?: boolean; isPostal?: boolean}};
}

/** How the pharmacy can deliver to the postcode that was checked. */
export function PostCodeCheckerAvailable({route}: PostCodeCheckerAvailableProps) {
  const {navigate} = useAppNavigation();
  const {postcode = ''} = useOnboarding().postcodeChecker;
  const [isExplained, setIsExplained] = useState(false);
  const isRealTime = route.params?.isRealTime;
  const Animation = isRealTime ? Scooter : Postie;
  return (
    <Page
      footer={
        <Button.Primary
          title={t('register:postcodeChecker.postcodeCheckerAvailable.continueButton')}
          handlePress={() => navigate('CreateAccount')}
          testID="continue-button"
        />
      }
    >
      <View style={styles.picture}>
        <Animation />
      </View>
      <View style={styles.news}>
        <KelvoText center role="heading" variation="header1">
          {t('register:postcodeChecker.postcodeCheckerAvailable.title')}
        </KelvoText>
        <KelvoText center variation="body1">
          {t('register:postcodeChecker.postcodeCheckerAvailable.deliveryAvailable')}
        </KelvoText>
        <View style={styles.rule} />
        <KelvoText center variation="body1">
          {t('register:postcodeChecker.postcodeCheckerAvailable.optionsTo')}
        </KelvoText>
        <KelvoText center variation="header1">
          {withOneSpace(postcode)}
        </KelvoText>
      </View>
      {(isRealTime ? sameDay : postal).map(offer => (
        <OfferBanner key={offer.name} {...offer} />
      ))}
      <View style={styles.rule} />
      {isRealTime ? (
        <Question
          text={t('register:postcodeChecker.postcodeCheckerAvailable.realtime.infoBanner')}
          onPress={() => setIsExplained(true)}
          testID="real-time-banner"
        />
      ) : (
        <Question
          text={t('register:postcodeChecker.postcodeCheckerAvailable.postal.infoBanner')}
          onPress={() => navigate('NoSameDayInformation')}
          testID="postal-banner"
        />
      )}
      <DifferentAddressModal isVisible={isExplained} handleClose={() => setIsExplained(false)} />
    </Page>
  );
}
