import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ChoiceCard} from '../../../components/ChoiceCard';
import {Icon, type IconName} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

const styles = StyleSheet.create({
  list: {gap: Sizing.SM},
  card: {flexDirection: 'row', alignItems: 'center', gap: Sizing.SM},
  texts: {flex: 1, gap: Sizing.XXS},
});

interface AddressCardProps {
  isChosen: boolean;
  onPress(): void;
  /** Gives way to a tick on the chosen card. */
  icon?: IconName;
  iconColour?: string;
  /** Stands above the address. */
  heading?: ReactNode;
  address: string;
  /** Tells which address it is. */
  testID: string;
}

export const AddressCard = ({
  isChosen,
  onPress,
  icon,
  iconColour = Colours.NAVY_100,
  heading,
  address,
  testID,
}: AddressCardProps) => (
  <ChoiceCard
    isChosen={isChosen}
    onPress={onPress}
    style={styles.card}
    testID={isChosen ? `${testID}-selected` : testID}
  >
    {isChosen ? (
      <Icon name="check-circle-outline" color={Colours.TEAL_800} />
    ) : (
      icon && <Icon name={icon} color={iconColour} />
    )}
    <View style={styles.texts}>
      {heading}
      <KelvoText variation="body1">{address}</KelvoText>
    </View>
  </ChoiceCard>
);

/** Which kind of address it is. */
export const AddressLabel = ({children}: {children: string}) => (
  <KelvoText variation="body2" color={Colours.NAVY_400}>
    {children}
  </KelvoText>
);

export const AddressCards = ({children}: {children: ReactNode}) => (
  <View role="radiogroup" aria-label={t('order:checkout.deliveryAddress.title')} style={styles.list}>
    {children}
  </View>
);

/** Tells where the addresses above it come from. */
export const AddressesHint = () => (
  <KelvoText variation="body2" color={Colours.NAVY_500}>
    {t('order:checkout.deliveryAddress.suggestedAddress.suggestedAddressHint')}
  </KelvoText>
);
