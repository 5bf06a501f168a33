export const login = {
  form: {
    title: 'Log in to your account',
    email: {label: 'Email address', error: 'Email required'},
    password: {label: 'Password', error: 'Password required'},
    fieldError: 'Required',
    continue: 'Continue',
    submitActionTitle: 'Login to Kelvo',
    unauthorizedError: 'Invalid username or password.',
    unauthorizedErrorNhs: 'Invalid username or password. NHS login users should continue with NHS login button.',
    useEmailInstead: 'Use email and password instead',
    forgotPassword: 'Forgot your password?',
  },
  register: {
    newUser: {subtitle: 'Are you new here?', actionTitle: 'Register with Kelvo'},
  },
  nhsLoginUnavailable: {
    title: 'NHS login unavailable',
    detail:
      "The NHS login service is currently unavailable. Don't worry, we've sent a sign-in link to your email address so you can still access Kelvo.",
    openMailboxButton: 'Open mailbox',
  },
  loginAuthState: {
    general: {
      title: "That's not quite right...",
      content: "We couldn't process your request. You may have clicked on an expired link.",
    },
    bad_user: {
      title: "That's not quite right...",
      content: "We can't find a user associated with that email address!",
    },
    timeout: {
      title: 'Session timed out',
      content: 'For security reasons, you have been automatically logged out after a period of inactivity.',
    },
    max_auth_time_exceeded: {
      title: 'Login time exceeded',
      content: "You were logged in for more than 12 hours, for security reasons we've logged you out.",
    },
    registration_old: {
      title: "That's not quite right...",
      content: "It looks like you've clicked on an old link!",
    },
    no_longer_authenticated: {
      title: 'Session expired',
      content: "Your previous session was no longer valid, for security reasons, we've logged you out.",
    },
    nhs_login_link_expired: {
      title: "That's not quite right...",
      content: 'Logging in via NHS login could not be completed. Tap the button below to try agian.',
    },
    nhs_login_refresh_failed: {
      title: 'NHS login details expired',
      content: [
        'For security reasons, we can only store patients NHS login information for',
        '30 days.',
        'Please reverify your NHS login details to access your Kelvo account.',
      ],
    },
    emailSent: {
      title: 'Check your email',
      content: 'To set your password, click the link in the email we sent you.',
      newEmailContent: "For security reasons this link has expired but we've sent you another one.",
      newCheckEmail: 'Please check your email and use the new link.',
      checkEmail: 'Please check your email and use the link.',
      open: 'Open mailbox',
    },
    reset: {
      content: "It looks like you've used this link already!",
      again: 'If you need to reset your password again click the button below.',
      button: 'Reset password',
    },
    return: 'Use the button below to return to the log in screen.',
    button: 'Return to login',
  },
} as const;
