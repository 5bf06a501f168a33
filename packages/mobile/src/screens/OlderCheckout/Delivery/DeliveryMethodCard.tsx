import type {ComponentType} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Bold} from '../../../components/Bold';
import {KelvoText} from '../../../components/KelvoText';
import {tabRole} from '../../../components/tabRole';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

interface DeliveryMethodCardProps {
  title: string;
  subtitle: string;
  isActive: boolean;
  handlePress(): void;
  Icon: ComponentType;
  /** Of the first option. */
  cost?: string;
  testID: string;
}

const POINTER = 8;

const styles = StyleSheet.create({
  card: {
    flex: 1,
    alignItems: 'center',
    gap: Sizing.XXS,
    padding: Sizing.SM,
    borderWidth: 1,
    borderColor: Colours.NAVY_100,
    borderRadius: Sizing.XS,
  },
  active: {backgroundColor: Colours.NAVY_700, borderColor: Colours.NAVY_700},
  pressed: {opacity: 0.8},
  divider: {width: 24, height: 1, marginVertical: Sizing.XXS, backgroundColor: Colours.NAVY_100},
  pointer: {
    position: 'absolute',
    bottom: -POINTER,
    borderLeftWidth: POINTER,
    borderRightWidth: POINTER,
    borderTopWidth: POINTER,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderTopColor: Colours.NAVY_700,
  },
});

/** The tab of one group of delivery options. */
export function DeliveryMethodCard({
  title,
  subtitle,
  isActive,
  handlePress,
  Icon,
  cost,
  testID,
}: DeliveryMethodCardProps) {
  const colour = isActive ? Colours.NAVY_50 : Colours.NAVY_900;
  return (
    <Pressable
      role={tabRole}
      aria-selected={isActive}
      onPress={handlePress}
      style={({pressed}) => [styles.card, isActive && styles.active, pressed && styles.pressed]}
      testID={testID}
    >
      <Icon />
      <KelvoText center variation="title2" color={isActive ? Colours.WHITE : undefined}>
        {subtitle}
      </KelvoText>
      <KelvoText center variation="label" color={colour}>
        {title}
      </KelvoText>
      {cost && (
        <>
          <View style={styles.divider} />
          <KelvoText center variation="label" color={colour}>
            {cost === 'FREE' && 'From '}
            <Bold>{cost}</Bold>
          </KelvoText>
        </>
      )}
      {isActive && <View style={styles.pointer} />}
    </Pressable>
  );
}
