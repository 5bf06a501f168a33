import type {ReactNode} from 'react';
import Modal from 'react-native-modal';

type SheetProps = {
  isVisible: boolean;
  /** Runs on a tap beside the sheet, on the system's back button and on a downward swipe. */
  onClose: () => void;
  closesOnSwipe?: boolean;
  children: ReactNode;
  testID?: string;
};

/** Rises from the bottom edge over the whole screen; it stays above the keyboard. */
export const Sheet = ({isVisible, onClose, closesOnSwipe = true, children, testID}: SheetProps) => (
  <Modal
    isVisible={isVisible}
    onBackdropPress={onClose}
    onBackButtonPress={onClose}
    {...(closesOnSwipe && {swipeDirection: 'down', onSwipeComplete: onClose})}
    propagateSwipe
    avoidKeyboard
    statusBarTranslucent
    style={{justifyContent: 'flex-end', margin: 0}}
    testID={testID}
  >
    {children}
  </Modal>
);
