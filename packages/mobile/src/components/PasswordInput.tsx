import {type ComponentProps, createContext, useContext, useMemo} from 'react';
import {Pressable} from 'react-native';
import {Colours} from '../theme/colours';
import {Icon} from './Icon';
import {TextInputAnimated} from './TextInputAnimated';

type PasswordInputProps = ComponentProps<typeof TextInputAnimated> & {
  isHidden: boolean;
  setIsHidden: (isHidden: boolean) => void;
};

const Visibility = createContext<Pick<PasswordInputProps, 'isHidden' | 'setIsHidden'>>({
  isHidden: true,
  setIsHidden() {},
});

/** A field whose eye shows what was typed. Two that share `isHidden` are shown together. */
export function PasswordInput({isHidden, setIsHidden, ...field}: PasswordInputProps) {
  const visibility = useMemo(() => ({isHidden, setIsHidden}), [isHidden, setIsHidden]);
  return (
    <Visibility value={visibility}>
      <TextInputAnimated secureTextEntry={isHidden} Icon={PasswordInputIcon} {...field} />
    </Visibility>
  );
}

function PasswordInputIcon() {
  const {isHidden, setIsHidden} = useContext(Visibility);
  return (
    <Pressable
      role="button"
      aria-label={isHidden ? 'show password' : 'hide password'}
      hitSlop={15}
      onPress={() => setIsHidden(!isHidden)}
      testID="eye-icon"
    >
      <Icon set="awesome" name={isHidden ? 'eye' : 'eye-slash'} size={20} color={Colours.TEAL_DARK} />
    </Pressable>
  );
}
