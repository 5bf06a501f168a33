export const help = {
  needHelp: {
    headerTitle: 'Need help?',
    title: 'Talk to our pharmacists',
    callSubtitleOne: 'Support from the Kelvo Pharmacy team is available between',
    callSubtitleTwo: '9am and 6pm, Monday to Friday.',
    callButtonTitle: 'Call a pharmacist',
    emailSubtitle: 'For help outside these opening hours, you can email our pharmacy team with your query.',
    emailInfoText:
      'To protect your privacy, please do not include details about your medication or any medical conditions in this email.',
    emailButtonTitle: 'Email a Pharmacist',
    cancelOrderTitle: 'Cancel your order',
    cancelOrderSubtitle: 'If you would like to cancel your order, send a request to our pharmacy team.',
    cancelOrderButtonTitle: 'Start cancellation request',
    cancellationSubtitle: 'Reason for cancellation:',
    sendCancellationRequest: 'Send cancellation request',
    cancelRequest: 'I still want my order',
    requiresNote: 'Please specify a reason:',
  },
  failedNetworkRequest: {
    modal: {
      title: 'Something went wrong',
      subtitle: 'If this problem persists, please email',
      retryButtonTitle: 'Retry',
    },
  },
} as const;
