/*
 * Draws a pressable piece of teal text that reports each press to its parent through a callback
 * and keeps no state of its own.
 */
import {Pressable, type StyleProp, type TextStyle} from 'react-native';
import {KelvoText} from '../../components/KelvoText';
import {t} from '../../i18n/i18n';
import {Colours} from '../../theme/colours';

type EditTextButtonProps = {
  onEditButtonPress: () => void;
  /** What is edited, for a screen reader. */
  label: string;
  style?: StyleProp<TextStyle>;
};

export function EditTextButton({onEditButtonPress, label, style}: EditTextButtonProps) {
  // Serves twice: as the visible text, and ahead of the label in the aria-label, so a screen
  // reader can tell one edit button from another.
  const title = t('checkout:shared.edit.title');
  return (
    <Pressable
      role="button"
      aria-label={`${title} ${label}`}
      hitSlop={12}
      onPress={onEditButtonPress}
      style={({pressed}) => ({opacity: pressed ? 0.75 : 1})}
      testID="edit-btn"
    >
      <KelvoText variation="T3" color={Colours.TEAL_800} style={style}>
        {title}
      </KelvoText>
    </Pressable>
  );
}
