import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {BackHandler, Platform, StyleSheet, View} from 'react-native';
import {AboveKeyboard} from '../../components/AboveKeyboard';
import {RegisterHeaderLeft} from '../../components/HeaderButtons';
import {settings} from '../../platform/settings';
import {WebView} from '../../platform/WebView';
import {useAppNavigation} from '../../state/navigation/navigation';
import {Sizing} from '../../theme/sizing';

interface NhsLoginWebViewProps {
  /** The NHS login page, as the NHS login button gives it. */
  uri: string;
  /** Leads back to the screen that the pages cover. */
  handleClose(): void;
  /** The place in the app that opens after the sign-in. */
  notificationPostLoginRedirect?: string;
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  header: {paddingVertical: Sizing.SM, alignItems: 'flex-start'},
});

/** The NHS's own pages, until they send the patient back to the pharmacy. */
export function NhsLoginWebView({uri, handleClose, notificationPostLoginRedirect}: NhsLoginWebViewProps) {
  const {navigate} = useAppNavigation();

  useFocusEffect(
    useCallback(() => {
      if (Platform.OS !== 'android') return;
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
        handleClose();
        return true;
      });
      return () => subscription.remove();
    }, [handleClose]),
  );

  function handleOnShouldStartLoadWithRequest(url: string) {
    if (!url.startsWith(settings.apiBase)) return true;
    const answer = new URL(url).searchParams;
    navigate('MagicLinkHandler', {
      state: answer.get('state') ?? '',
      code: answer.get('code') ?? undefined,
      notificationPostLoginRedirect,
    });
    // Back must not lead to pages that are finished.
    handleClose();
    return false;
  }

  return (
    <AboveKeyboard
      behavior={Platform.OS === 'ios' ? 'position' : 'padding'}
      contentContainerStyle={styles.fill}
      style={styles.fill}
    >
      <View style={styles.header}>
        <RegisterHeaderLeft handlePress={handleClose} />
      </View>
      <WebView url={uri} mayLoad={handleOnShouldStartLoadWithRequest} />
    </AboveKeyboard>
  );
}
