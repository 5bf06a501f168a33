export const verification = {
  verification: {
    title: 'Our pharmacy team are checking your details',
    subtitleOne: 'Verifying your account can',
    subtitleOneBold: 'take up to two working days.',
    subtitleTwo: 'We will let you know by email when you can start using Kelvo.',
    registeredDate: 'Registered:',
  },
} as const;
