import {StyleSheet, View} from 'react-native';
import {logFailure} from '../../../api/logFailure';
import {useStores} from '../../../api/StoresContext';
import {Bold} from '../../../components/Bold';
import {Button} from '../../../components/Button';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {fileDownload} from '../../../platform/fileDownload';
import {showToast} from '../../../platform/toast';
import {freshToken} from '../../../state/session/refreshTokens';
import {currentSession} from '../../../state/session/session';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

type InvoiceCardProps = {
  orderId: string;
  /** Counted from 1: each further delivery has an invoice of its own. */
  deliveryAttempt: number;
  /** As it is shown. */
  issueDate?: string;
};

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 12,
    padding: Sizing.MD,
    backgroundColor: Colours.WHITE,
    borderWidth: 1,
    borderColor: Colours.NAVY_100,
    borderRadius: 4,
  },
  texts: {flex: 1, gap: Sizing.XS},
  button: {flexDirection: 'row', justifyContent: 'center', gap: Sizing.SM, marginTop: Sizing.SM},
});

const DownloadIcon = () => <Icon name="download" size={20} color={Colours.TEAL_900} />;

export function InvoiceCard({orderId, deliveryAttempt, issueDate}: InvoiceCardProps) {
  const {orders, auth} = useStores();

  async function download() {
    const session = currentSession();
    // Neither the phone's question nor the download ends with the session.
    const fail = (text1: string) => !session.isOver && showToast({type: 'error', text1});
    try {
      const isPermitted = await fileDownload.askPermission({
        title: t('order:invoicing.card.permissionTitle'),
        message: t('order:invoicing.card.permissionMessage'),
        buttonNegative: t('order:invoicing.card.permissionButtonCancel'),
        buttonPositive: t('order:invoicing.card.permissionButtonOk'),
      });
      if (session.isOver) return;
      if (isPermitted) await orders.getInvoice(orderId, String(deliveryAttempt), await freshToken(auth));
      else fail(t('order:invoicing.card.failedStoragePermission'));
    } catch (error) {
      logFailure('Failed to download an invoice', error);
      fail(t('order:invoicing.card.errorProcessingInvoice'));
    }
  }

  const title =
    deliveryAttempt === 1
      ? t('order:invoicing.card.orderInvoice')
      : t('order:invoicing.card.redeliveryInvoice', {number: deliveryAttempt - 1});
  return (
    <View style={styles.card}>
      <Icon name="text-box-multiple-outline" />
      <View style={styles.texts}>
        <KelvoText variation="body1">
          <Bold>{title}</Bold>
        </KelvoText>
        {issueDate && (
          <KelvoText variation="body2">{`${t('order:invoicing.card.dateIssued')}: ${issueDate}`}</KelvoText>
        )}
        <Button.Secondary
          title={t('order:invoicing.card.downloadButton')}
          aria-label={`${t('order:invoicing.card.downloadButton')} ${title}`}
          Icon={DownloadIcon}
          containerStyle={styles.button}
          handlePress={download}
        />
      </View>
    </View>
  );
}
