import {Pressable, StyleSheet} from 'react-native';
import {Button} from '../../components/Button';
import {Icon} from '../../components/Icon';
import {KelvoText} from '../../components/KelvoText';
import {openInAppBrowser} from '../../components/openInAppBrowser';
import {Sheet} from '../../components/Sheet';
import {useStepAside} from '../../components/useStepAside';
import {t} from '../../i18n/i18n';
import {settings} from '../../platform/settings';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';

const familyAccounts = `${settings.supportSite}/en/articles/6992485-kelvo-family-accounts`;

const styles = StyleSheet.create({
  sheet: {padding: Sizing.MD, paddingTop: Sizing.LG, gap: Sizing.MD},
});

/** Beside the name of another patient. */
export const SharedAccountButton = ({size, onPress}: {size: number; onPress: () => void}) => (
  <Pressable
    role="button"
    aria-label={t('checkout:reviewOrder.sharedAccounts.modal.title')}
    hitSlop={12}
    onPress={onPress}
    testID="shared-acc-info-icon"
  >
    <Icon name="help-circle" size={size} color={Colours.TEAL_800} />
  </Pressable>
);

interface SharedAccountModalProps {
  isOpen: boolean;
  handleClose: () => void;
}

export function SharedAccountModal({isOpen, handleClose}: SharedAccountModalProps) {
  const {stepAsideFor, ...sheet} = useStepAside(isOpen);
  return (
    <Sheet {...sheet} onClose={handleClose} style={styles.sheet}>
      <KelvoText role="heading" variation="H3">
        {t('checkout:reviewOrder.sharedAccounts.modal.title')}
      </KelvoText>
      <KelvoText variation="B1">{t('checkout:reviewOrder.sharedAccounts.modal.content')}</KelvoText>
      <KelvoText variation="B1">
        {t('checkout:reviewOrder.sharedAccounts.modal.subtitle')}{' '}
        <KelvoText
          variation="B1"
          color={Colours.TEAL_800}
          onPress={() => stepAsideFor(() => openInAppBrowser(familyAccounts))}
          testID="support-article-link"
        >
          {t('checkout:reviewOrder.sharedAccounts.modal.subtitleLink')}
          <Icon name="arrow-top-right" size={16} color={Colours.TEAL_800} />
        </KelvoText>{' '}
        {t('checkout:reviewOrder.sharedAccounts.modal.subtitleLastPart')}
      </KelvoText>
      <Button.Secondary title={t('checkout:reviewOrder.sharedAccounts.modal.btnTitle')} handlePress={handleClose} />
    </Sheet>
  );
}
