export const more = {
  settings: {
    securityPreferences: 'Security preferences',
    passwordDetails: 'Change your password or view the activity on your account',
    changePasswordButton: 'Change password',
    pastActivityButton: 'View past activity',
    marketingPreferences: 'Marketing preferences',
    marketingPreferenceDetails: "Kelvo's communications with you",
    dataPreferences: 'Data preferences',
    dataPreferenceDetails: "Kelvo's handling of your data",
    infoBanner:
      'In the case that Kelvo has a legitimate business interest to process customer data this will take precedence over the provided data preferences. All processing on this basis is detailed in our ',
    infoBannerLink: 'Privacy Policy.',
    biometrics: 'Biometrics login (Fingerprint or FaceID)',
    biometricsSetupSuccessful: 'Biometrics login setup successful',
    biometricsRemoveSuccessful: 'Biometrics login removed successfully',
    biometricsUnsuccessful: 'Biometrics login setup unsuccessful - please try again',
    nhsLoginInfoBanner:
      'As you access Kelvo using NHS login, you can update your login details via your NHS login account.',
    dataConsent: {
      marketing_emails:
        'I agree with my data being stored by Kelvo Technologies Ltd in order to receive occasional marketing email communications.',
      personalised_profile: 'To create a personalised profile for use in our operations and marketing.',
      automated_decision_making: 'To make decisions automatically using rules in our systems.',
      share_with_nhs: "To share it with or sell it to the UK's National Health Service.",
      share_with_government_agencies:
        'To share it with or sell it to other government agencies documented in our Privacy Policy.',
      share_with_commercial_partners:
        'To share it with or sell it to commercial partners documented in our Privacy Policy.',
      patient_research_group:
        "To participate in Kelvo's patient experience group whereby you will be invited to join research events.",
    },
    activityLog: {
      activityType: {login: 'Login', passwordChange: 'Change password'},
    },
    changePassword: {
      title: 'Change your password',
      current: 'Enter your current password',
      currentPassword: 'Current password',
      currentPasswordError: "This password doesn't match this account",
      new: 'Please use at least 10 characters',
      newPassword: 'New password',
      info: 'Kelvo recommends a mix of lowercase, uppercase and special characters.',
      confirm: 'Confirm password change',
      successToast: 'Password changed successfully',
    },
    notificationsRow: {
      title: 'Notifications',
      subtitle: 'Manage your notification preferences and tell us how we can contact you.',
    },
    securityRow: {
      title: 'Security and data',
      subtitle: "Manage your privacy-related settings and Kelvo's handling of your data.",
    },
    notificationSettings: {
      medicationRemindersRow: {title: 'Medication reminder updates'},
      scheduleOrderRemindersRow: {title: 'Schedule order reminders'},
      marketingUpdatesRow: {title: 'Community updates', enabled: 'Subscribed'},
      serviceCommunicationsRow: {title: 'Service communications'},
      orderStatusUpdatesRow: {title: 'Order status updates'},
      deliveryStatusUpdatesRow: {title: 'Delivery status updates'},
      unsubscribed: 'Unsubscribed',
      alwaysOn: 'Always on: {{name}}',
      emailToggle: 'Email',
      smsToggle: 'SMS',
      pushToggle: 'Push',
      alwaysOnInfoBox: '{{channel}} are only sent when absolutely necessary.',
      certainChannels: 'Certain channels ',
      willAlwaysBe: 'will always be ',
      alwaysOnChannelText: 'on to ensure you receive the necessary communications for the best Kelvo experience.',
      emailChannel: 'Emails',
      smsChannel: 'SMS',
      pushChannel: 'Push',
      rowTitles: {
        ORDER_STATUS_UPDATES: 'I prefer to receive order status updates via...',
        MEDICATION_REMINDER_UPDATES: 'I prefer to receive medication reminder updates via...',
        SCHEDULE_ORDER_REMINDERS: 'I prefer to receive schedule order reminders via...',
        USER_ACCOUNT_UPDATES: 'I prefer to receive user account updates via...',
        MARKETING_EMAILS: 'I prefer to receive marketing emails via...',
        SERVICE_COMMUNICATIONS: 'I prefer to receive service communications via...',
        DELIVERY_STATUS_UPDATES: 'I prefer to receive delivery status updates via...',
      },
    },
    marketingSettings: {
      infoTitle:
        "We'll email you with extra news and insights from the Kelvo community; such as our monthly newsletter and new feature announcements.",
      toggleTitle: 'Subscribe to get more from the Kelvo community',
    },
    alwaysOn: {body: 'This feature is always on.', preferenceToggle: 'Always on'},
  },
  support: {
    title: 'Talk to our team',
    subtitle: 'Lines are open 9am-6pm, Monday to Friday, excluding bank holidays.',
    warning: 'Please do not include details about your medication or any medical conditions in emails.',
    articles: 'Support articles',
    headerActions: {liveChatTitle: 'Live chat', callTitle: 'Call us', email: 'Email us'},
    urgentAdvice: {
      title: 'Urgent advice',
      callNhsTitle:
        "If you're worried about an urgent medical concern, you can call 111 to speak to a fully trained adviser.",
      callNhsButtonTitle: 'Call NHS 111',
      mentalHealthTitle:
        'If you are experiencing a mental health crisis or emergency, please access your local NHS urgent mental health helpline.',
      mentalHealthButtonTitle: 'Help with mental health',
    },
    supportArticles: {
      HOW_KELVO_WORKS: {title: 'How Kelvo works', subtitle: 'Everything you need to know about how Kelvo works'},
      REGISTRATION: {
        title: 'Registration',
        subtitle: 'Find out everything you need to know about registering with Kelvo',
      },
      NHS_LOGIN: {title: 'NHS login', subtitle: 'All your NHS login questions answered'},
      REQUESTING_ORDERING: {
        title: 'Requesting and ordering',
        subtitle: 'Learn about requesting and ordering your prescriptions with Kelvo',
      },
      DELIVERY: {title: 'Delivery', subtitle: 'How does Kelvo deliver? What is real-time, same-day delivery?'},
      USING_KELVO_APP: {
        title: 'Using the Kelvo app',
        subtitle: 'Everything you need to know about using the Kelvo applications',
      },
      EXEMPTIONS: {title: 'Exemptions', subtitle: 'Find out more about exemptions and pre-payment certificates'},
      PRIVATE_PRESCRIPTIONS: {title: 'Private prescriptions', subtitle: 'All about our private prescription services'},
      CONTROLLED_MEDICATION: {
        title: 'Controlled medication',
        subtitle: 'Learn how Kelvo handles delivery of both controlled and refrigerated drugs',
      },
      MEDICAL_ADVICE: {title: 'Medical advice', subtitle: 'General medical advice enquiries'},
      POLOCIES_TERMS: {
        title: "Kelvo's policies and terms",
        subtitle: 'Read more about our terms and conditions, refund and privacy policies',
      },
    },
  },
  header: {
    security: 'Security and data',
    notifications: 'Notifications',
    changePassword: 'Change password',
    activityLog: 'Activity log',
    marketing: 'Community updates',
  },
} as const;
