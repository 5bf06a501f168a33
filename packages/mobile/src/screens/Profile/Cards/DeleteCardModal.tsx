import type {StoredCard} from '@kelvo/model';
import {StyleSheet, View} from 'react-native';
import {Bold} from '../../../components/Bold';
import {Button} from '../../../components/Button';
import {KelvoText} from '../../../components/KelvoText';
import {Sheet} from '../../../components/Sheet';
import {SheetHeader} from '../../../components/SheetHeader';
import {t} from '../../../i18n/i18n';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

interface DeleteCardModalProps {
  isOpen: boolean;
  isBusy: boolean;
  onClose(): void;
  handleDeletePress(): Promise<void>;
  card: StoredCard;
}

const styles = StyleSheet.create({
  sheet: {paddingBottom: 0},
  title: {fontWeight: 'bold'},
  body: {padding: Sizing.MD, gap: Sizing.SM},
  buttons: {padding: Sizing.MD, gap: Sizing.SM, borderTopWidth: 1, borderTopColor: Colours.NAVY_50},
  delete: {backgroundColor: Colours.ERROR_800},
});

/** Asks before a card leaves the account. */
export const DeleteCardModal = ({isOpen, isBusy, onClose, handleDeletePress, card}: DeleteCardModalProps) => (
  <Sheet isVisible={isOpen} isBusy={isBusy} onClose={onClose} style={styles.sheet} testID="delete-card-modal">
    <SheetHeader
      title={`${t('profile:profile.paymentMethods.deleteCard.title')}${card.scheme ?? ''}`}
      variation="title2"
      titleStyle={styles.title}
    />
    <View style={styles.body}>
      <KelvoText variation="body2">
        {t('profile:profile.paymentMethods.deleteCard.main.deletingThe')}
        <Bold>
          {t('profile:profile.paymentMethods.deleteCard.main.cardEnding')}
          {card.last4}
        </Bold>
        {t('profile:profile.paymentMethods.deleteCard.main.willRemove')}
      </KelvoText>
      <KelvoText variation="body2">
        <Bold>{t('profile:profile.paymentMethods.deleteCard.main.cantBeUndone')}</Bold>
      </KelvoText>
    </View>
    <View style={styles.buttons}>
      <Button.Primary
        title={t('profile:profile.paymentMethods.cardDetails.deleteCard')}
        handlePress={handleDeletePress}
        containerStyle={styles.delete}
        testID="delete-card-modal-delete-button"
      />
      <Button.Secondary title={t('profile:profile.paymentMethods.cardDetails.cancel')} handlePress={onClose} />
    </View>
  </Sheet>
);
