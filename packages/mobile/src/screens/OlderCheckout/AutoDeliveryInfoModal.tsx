import {StyleSheet, View} from 'react-native';
import {Bold} from '../../components/Bold';
import {Button} from '../../components/Button';
import {KelvoText} from '../../components/KelvoText';
import {openInAppBrowser} from '../../components/openInAppBrowser';
import {Sheet} from '../../components/Sheet';
import {SheetHeader} from '../../components/SheetHeader';
import {useStepAside} from '../../components/useStepAside';
import {t} from '../../i18n/i18n';
import {settings} from '../../platform/settings';
import {Sizing} from '../../theme/sizing';

const autoDeliveryArticle = `${settings.supportSite}/en/articles/6407274-auto-delivery`;

const styles = StyleSheet.create({body: {padding: Sizing.MD, gap: Sizing.MD}});

/** Where a patient changes what auto delivery does. */
export function AutoDeliveryInfoModal({isModalOpen, handleClose}: {isModalOpen: boolean; handleClose(): void}) {
  const {stepAsideFor, ...sheet} = useStepAside(isModalOpen);
  return (
    <Sheet {...sheet} onClose={handleClose}>
      <SheetHeader
        title={t('order:checkout.orderSummary.confirmPostal.expressCheckout.autoDeliveryInfoModal.title')}
        onClose={handleClose}
        iconSize={24}
        closeTestID="confirm-exemption-modal-back-button"
      />
      <View style={styles.body}>
        <KelvoText variation="body1">
          {t('order:checkout.orderSummary.confirmPostal.expressCheckout.autoDeliveryInfoModal.mainTextOne')}
          <Bold>
            {t('order:checkout.orderSummary.confirmPostal.expressCheckout.autoDeliveryInfoModal.mainTextTwo')}
          </Bold>
          {t('order:checkout.orderSummary.confirmPostal.expressCheckout.autoDeliveryInfoModal.mainTextThree')}
        </KelvoText>
        <Button.Primary
          title={t(
            'order:checkout.orderSummary.confirmPostal.expressCheckout.autoDeliveryInfoModal.learnMoreButtonText',
          )}
          handlePress={() => stepAsideFor(() => openInAppBrowser(autoDeliveryArticle))}
        />
      </View>
    </Sheet>
  );
}
