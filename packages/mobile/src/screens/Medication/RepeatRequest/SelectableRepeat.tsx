import type {CustomerRepeat} from '@kelvo/model';
import {Pressable, StyleSheet, View} from 'react-native';
import {Icon, type IconName} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {getFormattedLastIssuedRepeat} from '../../../state/medication/repeatDates';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

type SelectableRepeatProps = {repeat: CustomerRepeat; isSelected: boolean; handlePress: () => void};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    marginHorizontal: Sizing.MD,
    marginVertical: Sizing.XS,
    padding: Sizing.MD,
    borderWidth: 1,
    borderRadius: Sizing.XS,
  },
  texts: {flex: 1, gap: Sizing.XS},
  badge: {
    alignSelf: 'flex-start',
    paddingHorizontal: 12,
    paddingVertical: 2,
    borderRadius: 50,
    backgroundColor: Colours.INFO_50,
  },
  badgeText: {fontWeight: 'bold'},
});

type Look = {icon: IconName; colour: string; background: string; border: string};

const looks = {
  requested: {
    icon: 'pill',
    colour: Colours.NAVY_100,
    background: Colours.GREY_ALT,
    border: Colours.NAVY_50,
  },
  chosen: {
    icon: 'check-circle',
    colour: Colours.TEAL_800,
    background: Colours.TEAL_50,
    border: Colours.TEAL_800,
  },
  due: {
    icon: 'clock-time-four-outline',
    colour: Colours.WARNING_700,
    background: Colours.WHITE,
    border: Colours.WARNING_700,
  },
  other: {icon: 'pill', colour: Colours.NAVY_100, background: Colours.WHITE, border: Colours.NAVY_50},
} satisfies Record<string, Look>;

function lookOf({hasOpenRepeatRequest, due}: CustomerRepeat, isSelected: boolean): Look {
  if (hasOpenRepeatRequest) return looks.requested;
  if (isSelected) return looks.chosen;
  return due ? looks.due : looks.other;
}

/** A medicine that the patient may add to a request, unless one for it is open. */
export function SelectableRepeat({repeat, isSelected, handlePress}: SelectableRepeatProps) {
  const {id, description, lastSupplied, hasOpenRepeatRequest} = repeat;
  const {icon, colour, background, border} = lookOf(repeat, isSelected);
  return (
    <Pressable
      role="checkbox"
      aria-checked={isSelected}
      disabled={hasOpenRepeatRequest}
      onPress={handlePress}
      style={[styles.row, {backgroundColor: background, borderColor: border}]}
      testID={`select-repeat-med-item-${id}`}
    >
      <Icon name={icon} color={colour} />
      <View style={styles.texts}>
        <KelvoText variation="title2" testID={`repeat-med-description-${id}`}>
          {description}
        </KelvoText>
        {hasOpenRepeatRequest ? (
          <View style={styles.badge}>
            <KelvoText
              variation="label"
              color={Colours.INFO_700}
              style={styles.badgeText}
              testID={`repeat-med-last-requested-${id}`}
            >
              {t('medication:selectRequestItems.repeatCard.requested')}
            </KelvoText>
          </View>
        ) : (
          lastSupplied && (
            <KelvoText variation="label" color={Colours.NAVY_400} testID={`repeat-med-last-issued-${id}`}>
              {t('medication:selectRequestItems.repeatCard.lastIssued', {
                date: getFormattedLastIssuedRepeat(lastSupplied),
              })}
            </KelvoText>
          )
        )}
      </View>
    </Pressable>
  );
}
