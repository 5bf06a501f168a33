import {ClientAuthStatus} from '@kelvo/model';
import {StyleSheet, useWindowDimensions} from 'react-native';
import SvgSadLaptop from '../../assets/illustrations/SvgSadLaptop';
import {Button} from '../../components/Button';
import {CloseButton} from '../../components/CloseButton';
import {KelvoText} from '../../components/KelvoText';
import {openMailbox} from '../../components/openMailbox';
import {Page} from '../../components/Page';
import {t} from '../../i18n/i18n';
import {useAppNavigation} from '../../state/navigation/navigation';
import {Sizing} from '../../theme/sizing';
import {ReverifyNhsLogin} from './ReverifyNhsLogin';
import type {LoginAuthStateParams} from './routes';

const styles = StyleSheet.create({
  picture: {alignSelf: 'center', marginTop: Sizing.MD, marginBottom: Sizing.SM},
  content: {fontWeight: 'bold'},
});

interface Outcome {
  title: string;
  content: string;
  /** What the patient can do now, with the button. */
  next: string;
  button: string;
  leadsTo: 'Login' | 'ForgotPassword' | 'mailbox';
}

const backToLogin = {
  next: t('login:loginAuthState.return'),
  button: t('login:loginAuthState.button'),
  leadsTo: 'Login',
} as const;

const explained = (
  group:
    | 'general'
    | 'bad_user'
    | 'timeout'
    | 'max_auth_time_exceeded'
    | 'registration_old'
    | 'no_longer_authenticated'
    | 'nhs_login_link_expired',
): Outcome => ({
  title: t(`login:loginAuthState.${group}.title`),
  content: t(`login:loginAuthState.${group}.content`),
  ...backToLogin,
});

const emailSent: Outcome = {
  title: t('login:loginAuthState.emailSent.title'),
  content: t('login:loginAuthState.emailSent.content'),
  next: t('login:loginAuthState.emailSent.checkEmail'),
  button: t('login:loginAuthState.emailSent.open'),
  leadsTo: 'mailbox',
};

const outcomes: Record<Exclude<ClientAuthStatus, 'nhs_login_refresh_failed'>, Outcome> = {
  failure: explained('general'),
  forbidden: explained('general'),
  nhs_login_error: explained('general'),
  bad_user: explained('bad_user'),
  timeout: explained('timeout'),
  max_auth_time_exceeded: explained('max_auth_time_exceeded'),
  registration_old: explained('registration_old'),
  no_longer_authenticated: explained('no_longer_authenticated'),
  nhs_login_link_expired: explained('nhs_login_link_expired'),
  pending_email: emailSent,
  pending_email_password: emailSent,
  pending_email_welcome: emailSent,
  send_new_email: {
    ...emailSent,
    title: t('login:loginAuthState.general.title'),
    content: t('login:loginAuthState.emailSent.newEmailContent'),
    next: t('login:loginAuthState.emailSent.newCheckEmail'),
  },
  reset_old: {
    title: t('login:loginAuthState.general.title'),
    content: t('login:loginAuthState.reset.content'),
    next: t('login:loginAuthState.reset.again'),
    button: t('login:loginAuthState.reset.button'),
    leadsTo: 'ForgotPassword',
  },
};

/** Why a sign-in didn't end in a session, and what the patient can do about it. */
export function LoginAuthStateScreen({route: {params}}: {route: {params: LoginAuthStateParams}}) {
  const {navigate} = useAppNavigation();
  const {height} = useWindowDimensions();
  const {authStatus} = params;
  if (!authStatus) return null;
  if (authStatus === ClientAuthStatus.NhsLoginRefreshFailed) return <ReverifyNhsLogin params={params} />;

  // A link can bring a code that this version doesn't know.
  const {title, content, next, button, leadsTo} = outcomes[authStatus] ?? outcomes.failure;
  return (
    <Page testID="login-auth-state-screen">
      <CloseButton label="navigate back" size={28} testID="close-button" onPress={() => navigate('Login')} />
      <SvgSadLaptop style={[styles.picture, {height: 0.25 * height}]} />
      <KelvoText center role="heading" variation="header1">
        {title}
      </KelvoText>
      <KelvoText variation="body1" style={styles.content} testID={`${authStatus}-info`}>
        {content}
      </KelvoText>
      <KelvoText variation="body1">{next}</KelvoText>
      <Button.Primary title={button} handlePress={() => (leadsTo === 'mailbox' ? openMailbox() : navigate(leadsTo))} />
    </Page>
  );
}
