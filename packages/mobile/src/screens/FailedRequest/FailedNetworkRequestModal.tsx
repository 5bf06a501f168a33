import {useCallback, useEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Button} from '../../components/Button';
import {CloseButton} from '../../components/CloseButton';
import {Icon} from '../../components/Icon';
import {KelvoText} from '../../components/KelvoText';
import {Sheet} from '../../components/Sheet';
import {t} from '../../i18n/i18n';
import {settings} from '../../platform/settings';
import {useError} from '../../state/error/ErrorContext';
import {ErrorContextActionTypes, type ErrorState, type FailedRequestFunction} from '../../state/error/errorReducer';
import {Colours} from '../../theme/colours';
import {useDesignSystem} from '../../theme/DesignSystem';
import {Sizing} from '../../theme/sizing';

const styles = StyleSheet.create({
  content: {padding: Sizing.MD, gap: Sizing.MD},
  icon: {alignSelf: 'center'},
  email: {fontWeight: 'bold', textDecorationLine: 'underline'},
});

/** Offers to repeat what failed, over any screen. */
export function FailedNetworkRequestModal() {
  const {textStyles} = useDesignSystem();
  const {isOpen, close, retry, isRetrying} = useFailedRequestModal();
  return (
    <Sheet isVisible={isOpen} onClose={close}>
      <View style={styles.content} testID="failed-network-request-modal">
        <CloseButton label="close modal" hitSlop={10} onPress={close} testID="close-button" />
        <Icon name="alert-circle" size={40} color={Colours.ERROR_500} style={styles.icon} />
        <KelvoText center role="heading" variation="header2">
          {t('help:failedNetworkRequest.modal.title')}
        </KelvoText>
        <View>
          <KelvoText center variation="body1">
            {t('help:failedNetworkRequest.modal.subtitle')}
          </KelvoText>
          <KelvoText center variation="body1" style={styles.email}>
            {settings.supportEmail}
          </KelvoText>
        </View>
        {retry && (
          <Button.Primary
            title={t('help:failedNetworkRequest.modal.retryButtonTitle')}
            titleStyle={textStyles.button}
            inProgress={isRetrying}
            disabled={isRetrying}
            onPress={retry}
            testID="retry-button"
          />
        )}
      </View>
    </Sheet>
  );
}

function useFailedRequestModal() {
  const {errorState, dispatchError} = useError();
  const {failedRequestFunc, failedRequestModalIsOpen: isOpen} = errorState;
  // Each holds the state in which "Retry" was pressed. It is another one as soon as the sheet has been closed, something
  // has failed again, or the session has ended; then the end of that retry no longer matters.
  const [retried, setRetried] = useState<ErrorState>();
  const [solved, setSolved] = useState<ErrorState>();

  // The toggle would open again what a second quick press on back finds closed.
  const closed = useRef<ErrorState>(undefined);
  const close = useCallback(() => {
    if (!errorState.failedRequestModalIsOpen || closed.current === errorState) return;
    closed.current = errorState;
    dispatchError({type: ErrorContextActionTypes.toggleFailedRequestModal});
  }, [errorState, dispatchError]);
  useEffect(() => {
    if (solved === errorState) close();
  }, [solved, errorState, close]);

  async function retry(failedRequest: FailedRequestFunction) {
    setRetried(errorState);
    try {
      await failedRequest();
      setSolved(errorState);
    } catch {
      // What failed has told so itself, and can be tried again.
    }
    setRetried(latest => (latest === errorState ? undefined : latest));
  }

  return {
    isOpen,
    close,
    retry: failedRequestFunc && (() => retry(failedRequestFunc)),
    isRetrying: retried === errorState,
  };
}
