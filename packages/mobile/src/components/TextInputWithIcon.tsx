import {type ComponentType, type Ref, useId} from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import {Colours} from '../theme/colours';
import {Fonts} from '../theme/fonts';
import {Sizing} from '../theme/sizing';
import {BoxedField, focusedBox, useFocus} from './BoxedField';
import {wrongField} from './FieldError';
import {FieldMessage} from './FieldMessage';
import {Surface} from './Surface';

type Props = TextInputProps & {
  ref?: Ref<TextInput>;
  Icon: ComponentType;
  iconPosition?: 'start' | 'end';
  onIconPress?: () => void;
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  error?: string;
  subtitle?: string;
  subtitleStyle?: StyleProp<TextStyle>;
};

const slop = {top: 15, right: 15, bottom: 15, left: 15};

const styles = StyleSheet.create({
  box: {
    backgroundColor: Colours.WHITE,
    borderWidth: 1,
    borderColor: Colours.TEXT_INPUT.DEFAULT_BORDER,
    borderRadius: 4,
  },
  label: {...Fonts.REG_BODY_3, color: Colours.TEXT_INPUT.DEFAULT_LABEL, marginTop: Sizing.SM, marginLeft: Sizing.MD},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginLeft: Sizing.MD,
    marginRight: Sizing.SM,
    marginVertical: Sizing.XS,
  },
  afterIcon: {marginLeft: Sizing.XS},
  beforeIcon: {marginRight: Sizing.XS},
});

export function TextInputWithIcon({
  ref,
  Icon,
  iconPosition = 'start',
  onIconPress,
  label,
  labelStyle,
  containerStyle,
  inputStyle,
  style,
  error,
  subtitle,
  subtitleStyle,
  ...field
}: Props) {
  const {isFocused, handlers} = useFocus(field);
  const errorId = useId();
  const isIconFirst = iconPosition === 'start';
  const icon = (
    <Surface onPress={onIconPress} pressedOpacity={1} hitSlop={slop}>
      <Icon />
    </Surface>
  );
  return (
    <View>
      <View style={[styles.box, containerStyle, isFocused && focusedBox]}>
        {label && (
          <Text aria-hidden allowFontScaling={false} style={[styles.label, labelStyle]}>
            {label}
          </Text>
        )}
        <View style={styles.row}>
          {isIconFirst && icon}
          <BoxedField
            ref={ref}
            aria-label={label}
            placeholderTextColor={Colours.GREY}
            {...wrongField(errorId, error)}
            {...field}
            {...handlers}
            style={[isIconFirst ? styles.afterIcon : styles.beforeIcon, inputStyle, style]}
          />
          {!isIconFirst && icon}
        </View>
      </View>
      <FieldMessage label={label} error={error} errorId={errorId} subtitle={subtitle} subtitleStyle={subtitleStyle} />
    </View>
  );
}
