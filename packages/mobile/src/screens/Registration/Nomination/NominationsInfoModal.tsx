import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {BulletList, InfoSheet} from '../InfoSheet';

interface NominationsInfoModalProps {
  isOpen: boolean;
  onClose(): void;
}

export const NominationsInfoModal = (props: NominationsInfoModalProps) => (
  <InfoSheet
    {...props}
    title={t('register:nomination.nominationInfoModal.title')}
    hint={t('register:nomination.nominationInfoModal.infoTitle')}
    closeTitle={t('register:nomination.nominationInfoModal.closeButton')}
    closeTestID="nomination-info-got-it"
    testID="nomination-info-modal"
  >
    <KelvoText variation="body2">{t('register:nomination.nominationInfoModal.subtitleOne')}</KelvoText>
    <KelvoText variation="title1">{t('register:nomination.nominationInfoModal.list.title')}</KelvoText>
    <BulletList items={t('register:nomination.nominationInfoModal.list.items', {returnObjects: true})} />
  </InfoSheet>
);
