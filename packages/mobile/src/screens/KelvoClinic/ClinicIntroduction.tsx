import {useRef} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useStores} from '../../api/StoresContext';
import SvgKelvoLogoShape from '../../assets/illustrations/SvgKelvoLogoShape';
import SvgKelvoPrescribeLogo from '../../assets/illustrations/SvgKelvoPrescribeLogo';
import {Button} from '../../components/Button';
import {Icon} from '../../components/Icon';
import {KelvoText} from '../../components/KelvoText';
import {openInAppBrowser} from '../../components/openInAppBrowser';
import {SafeView} from '../../components/SafeView';
import {t} from '../../i18n/i18n';
import {useAppNavigation} from '../../state/navigation/navigation';
import {Colours} from '../../theme/colours';
import {gradient} from '../../theme/gradient';
import {Sizing} from '../../theme/sizing';
import {Runs} from './Runs';
import SvgClinicOnLaptop from './SvgClinicOnLaptop';
import SvgConsultation from './SvgConsultation';
import SvgTreatmentInHand from './SvgTreatmentInHand';

const styles = StyleSheet.create({
  title: {padding: Sizing.MD},
  panel: {
    alignItems: 'center',
    gap: Sizing.MD,
    padding: Sizing.LG,
    ...gradient(`linear-gradient(to bottom, ${Colours.TEAL_50}, ${Colours.WHITE})`),
  },
  treatment: {alignSelf: 'flex-end', width: '80%'},
  section: {padding: Sizing.MD, gap: Sizing.MD},
  bold: {fontWeight: 'bold'},
  consultation: {alignItems: 'center', marginVertical: Sizing.MD},
  shape: {position: 'absolute', left: -60, top: 10, width: 240, opacity: 0.08},
  consultationPicture: {width: '70%'},
  laptop: {alignSelf: 'center', width: '80%'},
  closing: {backgroundColor: Colours.BACKGROUND.LIGHT_BLUE, paddingVertical: Sizing.XL},
  button: {flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: Sizing.SM},
});

const Heading = ({children}: {children: string}) => (
  <KelvoText role="heading" variation="header1">
    {children}
  </KelvoText>
);

const White = () => <Icon name="arrow-top-right" size={20} color={Colours.WHITE} />;
const Teal = () => <Icon name="arrow-top-right" size={20} color={Colours.TEAL_900} />;
const towardsClinic = {iconReverse: true, containerStyle: styles.button, testID: 'kelvo-prescribe-button'};

/** Tells what the clinic is, and leads there. */
export function ClinicIntroduction() {
  const {auth} = useStores();
  const {isFocused} = useAppNavigation();
  const page = useRef<ScrollView>(null);

  async function openClinic() {
    const url = await auth.reredirectToPgd();
    if (url && isFocused()) openInAppBrowser(url);
  }

  return (
    <SafeView>
      <ScrollView ref={page} testID="kelvo-prescribe-introduction">
        <KelvoText center role="heading" variation="title1" style={styles.title}>
          {t('kelvoClinic:kelvoClinic.title')}
        </KelvoText>
        <View style={styles.panel}>
          <KelvoText center variation="title2">
            {t('kelvoClinic:kelvoClinic.headerText')}
          </KelvoText>
          <KelvoText variation="body1">{t('kelvoClinic:kelvoClinic.sayHello')}</KelvoText>
          <SvgKelvoPrescribeLogo windowWidth={240} />
          <Button.Primary
            {...towardsClinic}
            title={t('kelvoClinic:kelvoClinic.buttonText')}
            Icon={White}
            onPress={openClinic}
          />
        </View>
        <SvgTreatmentInHand style={styles.treatment} />

        <View style={styles.section}>
          <Heading>{t('kelvoClinic:kelvoClinic.whatIsKelvoClinic')}</Heading>
          <KelvoText variation="body1" style={styles.bold}>
            {t('kelvoClinic:kelvoClinic.whatIsKelvoClinicTextOne')}
          </KelvoText>
          <Runs text={t('kelvoClinic:kelvoClinic.whatIsKelvoClinicTextTwo')} cuts={[39, 74]} />
          <Runs text={t('kelvoClinic:kelvoClinic.whatIsKelvoClinicTextThree')} cuts={[71, 92]} />
        </View>
        <View style={styles.consultation}>
          <SvgKelvoLogoShape style={styles.shape} />
          <SvgConsultation style={styles.consultationPicture} />
        </View>

        <View style={styles.section}>
          <Heading>{t('kelvoClinic:kelvoClinic.howCanIGetTreatment')}</Heading>
          <KelvoText variation="body1">{t('kelvoClinic:kelvoClinic.listTitle')}</KelvoText>
          <Runs isBullet text={t('kelvoClinic:kelvoClinic.listItemOne')} cuts={[48]} />
          <Runs isBullet text={t('kelvoClinic:kelvoClinic.listItemTwo')} cuts={[7, 31]} />
          <Runs isBullet text={t('kelvoClinic:kelvoClinic.listItemThree')} cuts={[39, 47, 52]} />
          <Button.Secondary
            {...towardsClinic}
            title={t('kelvoClinic:kelvoClinic.goToKelvoClinic')}
            Icon={Teal}
            onPress={openClinic}
          />
        </View>
        <SvgClinicOnLaptop style={styles.laptop} />

        <View style={styles.section}>
          <Heading>{t('kelvoClinic:kelvoClinic.treatmentsTitle')}</Heading>
          <KelvoText variation="body1">{t('kelvoClinic:kelvoClinic.treatmentsListTitle')}</KelvoText>
          <Runs isBullet text={t('kelvoClinic:kelvoClinic.treatmentsListItemOne')} cuts={[]} />
          <Runs isBullet text={t('kelvoClinic:kelvoClinic.treatmentsListItemTwo')} cuts={[]} />
          <Runs isBullet text={t('kelvoClinic:kelvoClinic.treatmentsListItemThree')} cuts={[]} />
          <KelvoText variation="body2">{t('kelvoClinic:kelvoClinic.availabilityText')}</KelvoText>
        </View>

        <View style={[styles.section, styles.closing]}>
          <Heading>{t('kelvoClinic:kelvoClinic.prescriptionTreatmentsMadeEasy')}</Heading>
          <KelvoText variation="body1">{t('kelvoClinic:kelvoClinic.prescriptionTreatmentsText')}</KelvoText>
          <Button.Primary
            {...towardsClinic}
            title={t('kelvoClinic:kelvoClinic.prescriptionTreatmentsBtn')}
            Icon={White}
            onPress={openClinic}
          />
          <Button.Secondary
            title={t('kelvoClinic:kelvoClinic.prescriptionTreatmentsBtnSecondary')}
            onPress={() => page.current?.scrollTo({y: 0, animated: true})}
            testID="kelvo-prescribe-button"
          />
        </View>
      </ScrollView>
    </SafeView>
  );
}
