import {useNavigation, usePreventRemove} from '@react-navigation/native';

const goingBack = ['GO_BACK', 'POP', 'POP_TO_TOP'];

/** While `isOwn`, the arrow, Android's button and an iPhone's swipe do this instead. Every other way on stays open. */
export function useOwnBack(isOwn: boolean, onBack: () => void): void {
  const navigation = useNavigation();
  usePreventRemove(isOwn, ({data: {action}}) => {
    if (goingBack.includes(action.type)) onBack();
    else navigation.dispatch(action);
  });
}
