import {ImageSelectorModal} from '../../../components/ImageSelectorModal';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';

/** Takes a photo of the patient's exemption card or letter. */
export const EvidenceSelector = (sheet: {isOpen: boolean; onClose: () => void}) => (
  <ImageSelectorModal
    {...sheet}
    title={t('profile:exemptionsStatus.imageSelector.title')}
    testID="exemption-photo-selector"
  >
    <KelvoText variation="body2">{t('profile:exemptionsStatus.imageSelector.subtitle')}</KelvoText>
  </ImageSelectorModal>
);
