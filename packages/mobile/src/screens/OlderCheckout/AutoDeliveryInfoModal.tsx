import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {Bold} from '../../components/Bold';
import {Button} from '../../components/Button';
import {KelvoText} from '../../components/KelvoText';
import {openInAppBrowser} from '../../components/openInAppBrowser';
import {Sheet} from '../../components/Sheet';
import {SheetHeader} from '../../components/SheetHeader';
import {useStepAside} from '../../components/useStepAside';
import {settings} from '../../platform/settings';
import {Sizing} from '../../theme/sizing';

const autoDeliveryArticle = `${settings.supportSite}/en/articles/6407274-auto-delivery`;

const styles = StyleSheet.create({body: {padding: Sizing.MD, gap: Sizing.MD}});

/** Where a patient changes what auto delivery does. */
export function AutoDeliveryInfoModal({isModalOpen, handleClose}: {isModalOpen: boolean; handleClose(): void}) {
  const {t} = useTranslation('order', {
    keyPrefix: 'checkout.orderSummary.confirmPostal.expressCheckout.autoDeliveryInfoModal',
  });
  const {stepAsideFor, ...sheet} = useStepAside(isModalOpen);
  return (
    <Sheet {...sheet} onClose={handleClose}>
      <SheetHeader
        title={t('title')}
        onClose={handleClose}
        iconSize={24}
        closeTestID="confirm-exemption-modal-back-button"
      />
      <View style={styles.body}>
        <KelvoText variation="body1">
          {t('mainTextOne')}
          <Bold>{t('mainTextTwo')}</Bold>
          {t('mainTextThree')}
        </KelvoText>
        <Button.Primary
          title={t('learnMoreButtonText')}
          handlePress={() => stepAsideFor(() => openInAppBrowser(autoDeliveryArticle))}
        />
      </View>
    </Sheet>
  );
}
