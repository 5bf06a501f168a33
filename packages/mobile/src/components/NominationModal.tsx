import {ScrollView, StyleSheet} from 'react-native';
import {t} from '../i18n/i18n';
import {Sizing} from '../theme/sizing';
import {KelvoText} from './KelvoText';
import {Nominate} from './Nominate';
import {Sheet} from './Sheet';
import {SheetHeader} from './SheetHeader';

const styles = StyleSheet.create({
  body: {padding: Sizing.MD, gap: Sizing.MD},
});

type NominationModalProps = {isOpen: boolean; handleClose: () => void};

/** Lets a patient whose nomination was removed nominate the pharmacy again. */
export function NominationModal({isOpen, handleClose}: NominationModalProps) {
  return (
    <Sheet isVisible={isOpen} onClose={handleClose} testID="nomination-modal">
      <SheetHeader
        title={t('order:nomination.modalTitle')}
        onClose={handleClose}
        closeTestID="close-nomination-modal"
      />
      <ScrollView contentContainerStyle={styles.body}>
        <KelvoText variation="title2">{t('order:nomination.modalDescription')}</KelvoText>
        <Nominate />
      </ScrollView>
    </Sheet>
  );
}
