import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {KelvoBanner} from '../../../components/Banner';
import {Bold} from '../../../components/Bold';
import {Button} from '../../../components/Button';
import {KelvoText} from '../../../components/KelvoText';
import {Page} from '../../../components/Page';
import {t} from '../../../i18n/i18n';
import {formatRequestTime} from '../../../state/medication/repeatDates';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {RequestStatus} from '../RequestStatus';
import {MakingRequestChangesModal} from './MakingRequestChangesModal';
import {useSendsByItself} from './useSendsByItself';

const styles = StyleSheet.create({
  heading: {marginTop: Sizing.SM},
  box: {padding: Sizing.MD, gap: Sizing.SM, borderWidth: 1, borderColor: Colours.TEAL_900, borderRadius: Sizing.XS},
  title: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Sizing.SM},
  badge: {paddingHorizontal: 12, paddingVertical: 2, borderRadius: 50, backgroundColor: Colours.SUCCESS_100},
  badgeText: {fontWeight: 'bold'},
});

function AutoDeliveryNext() {
  const [isModalOpen, setIsModalOpen] = useState(false);
  return (
    <>
      <KelvoText variation="body2">{t('medication:requestSent.whatsNextItems.expressCheckout.mainText')}</KelvoText>
      <View style={styles.box}>
        <View style={styles.title}>
          <KelvoText variation="title1">
            {t('medication:requestSent.whatsNextItems.expressCheckout.expressCheckoutInfo.title')}
          </KelvoText>
          <View style={styles.badge}>
            <KelvoText variation="label" style={styles.badgeText}>
              {t('medication:requestSent.whatsNextItems.expressCheckout.expressCheckoutInfo.titleBadge')}
            </KelvoText>
          </View>
        </View>
        <KelvoText variation="body2">
          {t('medication:requestSent.whatsNextItems.expressCheckout.expressCheckoutInfo.mainTextPartOne')}
          <Bold>{t('medication:requestSent.whatsNextItems.expressCheckout.expressCheckoutInfo.mainTextPartTwo')}</Bold>
          {t('medication:requestSent.whatsNextItems.expressCheckout.expressCheckoutInfo.mainTextPartThree')}
          <Bold>{t('medication:requestSent.whatsNextItems.expressCheckout.expressCheckoutInfo.mainTextPartFour')}</Bold>
          {t('medication:requestSent.whatsNextItems.expressCheckout.expressCheckoutInfo.mainTextPartFive')}
        </KelvoText>
      </View>
      <KelvoBanner variation="info" onPress={() => setIsModalOpen(true)}>
        <KelvoText variation="body2" color={Colours.INFO_700}>
          {t('medication:requestSent.whatsNextItems.expressCheckout.infoBanner')}
        </KelvoText>
      </KelvoBanner>
      <MakingRequestChangesModal isVisible={isModalOpen} handleClose={() => setIsModalOpen(false)} />
    </>
  );
}

function ScheduleNext() {
  const [sentAt] = useState(() => formatRequestTime(new Date()));
  return (
    <>
      <RequestStatus requestCreated={sentAt} isJustSent />
      <KelvoBanner variation="info">
        <KelvoText variation="body2" color={Colours.INFO_700}>
          {t('medication:requestSent.infoTitle')}
        </KelvoText>
      </KelvoBanner>
    </>
  );
}

export function WhatsNext() {
  const {navigate} = useAppNavigation();
  const sendsByItself = useSendsByItself();
  return (
    <Page
      testID="whats-next"
      title={t('medication:requestSent.title')}
      footer={
        <Button.Secondary
          title={t('medication:requestSent.buttonSubmit')}
          onPress={() => navigate('Main', {screen: 'MedicationMain'})}
          testID="check-back-later-button"
        />
      }
    >
      <KelvoText variation="body2" color={Colours.NAVY_400}>
        {t('medication:requestSent.subtitle')}
      </KelvoText>
      <KelvoText role="heading" aria-level={2} variation="header2" style={styles.heading}>
        {t('medication:requestSent.whatsNextTitle')}
      </KelvoText>
      {sendsByItself ? <AutoDeliveryNext /> : <ScheduleNext />}
    </Page>
  );
}
