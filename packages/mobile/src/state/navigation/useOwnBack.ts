import {type NavigationAction, useNavigation, usePreventRemove} from '@react-navigation/native';

const goingBack = ['GO_BACK', 'POP', 'POP_TO_TOP'];

/** The browser's back button restores what it has noted, where several steps were replaced by one screen. */
const isBack = ({type, target}: NavigationAction) => goingBack.includes(type) || (type === 'RESET' && Boolean(target));

/** While `isOwn`, the arrow, Android's button and an iPhone's swipe do this instead. Every other way on stays open. */
export function useOwnBack(isOwn: boolean, onBack: () => void): void {
  const navigation = useNavigation();
  usePreventRemove(isOwn, ({data: {action}}) => {
    if (isBack(action)) onBack();
    else navigation.dispatch(action);
  });
}
