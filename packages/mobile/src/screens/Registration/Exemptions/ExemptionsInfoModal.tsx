import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {BulletList, InfoSheet} from '../InfoSheet';

interface ExemptionsInfoModalProps {
  isOpen: boolean;
  onClose(): void;
}

export const ExemptionsInfoModal = (props: ExemptionsInfoModalProps) => (
  <InfoSheet
    {...props}
    title={t('register:nhsExemption.exemptionsInfoModal.title')}
    hint={t('register:nhsExemption.exemptionsInfoModal.infoTitle')}
    closeTitle={t('register:nhsExemption.exemptionsInfoModal.closeTitle')}
    closeTestID="got-it-button"
    testID="exemptions-info-modal"
  >
    <KelvoText variation="body2">{t('register:nhsExemption.exemptionsInfoModal.subtitleOne')}</KelvoText>
    <BulletList items={t('register:nhsExemption.exemptionsInfoModal.nhsCharges', {returnObjects: true})} />
    <KelvoText variation="body2">{t('register:nhsExemption.exemptionsInfoModal.subtitleTwo')}</KelvoText>
  </InfoSheet>
);
