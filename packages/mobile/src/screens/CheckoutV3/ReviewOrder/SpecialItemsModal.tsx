import {StyleSheet, View} from 'react-native';
import {Bold} from '../../../components/Bold';
import {Button} from '../../../components/Button';
import {KelvoText} from '../../../components/KelvoText';
import {Sheet} from '../../../components/Sheet';
import {t} from '../../../i18n/i18n';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {SpecialBannerIcon, type SpecialBannerVariations} from './SpecialBanner';

const refrigerated = 'Refrigerated items need to be delivered quickly because of their temperature sensitivities.';
const controlled = 'Legally, controlled drugs need to be securely hand-delivered direct to the named recipient.';

const words: Record<SpecialBannerVariations, {heading: string; reasons: string[]}> = {
  fridgered_items: {heading: 'This order contains a refrigerated item', reasons: [refrigerated]},
  cd_items: {heading: 'This order contains a controlled drug', reasons: [controlled]},
  special_delivery: {
    heading: 'This order contains items that require special delivery',
    reasons: [refrigerated, controlled],
  },
};

const styles = StyleSheet.create({
  sheet: {padding: Sizing.MD, paddingTop: Sizing.LG, gap: Sizing.MD},
  frame: {
    alignSelf: 'center',
    padding: Sizing.MD,
    borderWidth: 1,
    borderColor: Colours.INFO_700,
    borderRadius: Sizing.SM,
  },
  icon: {width: 48, height: 48},
});

interface SpecialItemsModalProps {
  isOpen: boolean;
  closeModal: () => void;
  variation: SpecialBannerVariations;
}

export function SpecialItemsModal({isOpen, closeModal, variation}: SpecialItemsModalProps) {
  const {heading, reasons} = words[variation];
  return (
    <Sheet isVisible={isOpen} onClose={closeModal} style={styles.sheet} testID={`${variation}-modal`}>
      <View style={styles.frame}>{SpecialBannerIcon(variation, styles.icon)}</View>
      <KelvoText role="heading" variation="H3">
        {heading}
      </KelvoText>
      {reasons.map(reason => (
        <KelvoText key={reason} variation="B1">
          {reason}
        </KelvoText>
      ))}
      <KelvoText variation="B1">
        This means we'll apply a <Bold>FREE delivery upgrade</Bold> to your order.
      </KelvoText>
      <Button.Secondary title={t('checkout:reviewOrder.specialItems.close')} handlePress={closeModal} />
    </Sheet>
  );
}
