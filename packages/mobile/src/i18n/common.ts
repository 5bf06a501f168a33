export const common = {
  uploadID: {
    title: 'Upload your ID',
    subtitle: 'For our pharmacists to verify your account we need to see some photo identification.',
    actionTitle: 'Upload image of ID',
    footerSubtitle:
      'We accept Passports, Driving Licenses, ID Cards or any other government issued ID containing your date of birth and your photo.',
  },
  registerForNhs: {
    title: 'Kelvo and NHS services',
    titleGuest: 'Full access to Kelvo',
    benefitsGuest: [
      'Get notification updates on your orders',
      'Easier log in to the Kelvo app',
      'Store your preferred cards and addresses',
      'View your order history',
    ],
    benefitsPrivate: [
      'View your NHS medication in one place',
      'Request repeat medication from your GP',
      'Order NHS medication at any time',
      'Change your nomination at any time',
    ],
    buttonTitle: 'Register for NHS services',
    buttonTitleGuest: 'Register with Kelvo',
    completeRegistration: 'Complete registration',
    stepsRemaining: 'You have {{count}} step left to complete!',
    stepsRemaining_plural: 'You have {{count}} steps left to complete!',
  },
  setGuestPassword: {
    title: 'Register with Kelvo',
    subtitle: 'Create a password at least 10 characters long to get started',
    inputPlaceholder: 'Create a password',
    inputHint:
      'Kelvo recommends creating a strong password by using a mix of lowercase, uppercase and special characters.',
    submitButtonTitle: 'Create my Kelvo account',
  },
  guestThanksForRegistering: {
    title: 'Thanks for registering!',
    subtitle: 'You now have a full Kelvo account. With your account, you can:',
    benefits: [
      'Get notification updates on your orders',
      'Log in to the Kelvo app easily',
      'Store your preferred cards and addresses',
      'Manage your order history',
    ],
    buttonTitle: 'Okay, thanks!',
  },
  privateToNhs: {
    title: 'Only {{count}} step left!',
    title_plural: 'Only {{count}} steps left!',
    subtitle: 'To register for NHS services, you’ll need to provide the following:',
    steps: {
      MOBILE: 'Mobile number',
      ADDRESS: 'Home address',
      GP: 'NHS number and GP name or address',
      EXEMPTION: 'Medication exemptions (if any)',
      NOMINATION: 'Nomination of Kelvo - Digital Pharmacy',
    },
    buttonTitle: "Let's get started",
  },
  verificationStatus: {
    title: 'Verification status',
    subtitle: 'Verification in progress',
    verifying:
      "Our Pharmacists are verifying your account. You'll receive an email when your account details have been verified.",
    days: 'This can take up to two working days.',
    pharmacy1: 'Our pharmacy opening hours are ',
    openingHours: '9am till 6pm',
    pharmacy2: ', Monday to Friday (excl. bank holidays)',
    button: 'Okay, thanks',
  },
  freeDeliveryBanner: {
    remaining: '{{count}} free delivery remaining',
    remaining_plural: '{{count}} free deliveries remaining',
  },
} as const;
