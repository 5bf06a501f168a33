/** The help topics in the order in which they are listed. A value is also the key of the topic's texts. */
export const SupportArticles = {
  HowKelvoWorks: 'HOW_KELVO_WORKS',
  Registration: 'REGISTRATION',
  NhsLogin: 'NHS_LOGIN',
  RequestingOrdering: 'REQUESTING_ORDERING',
  Delivery: 'DELIVERY',
  UsingKelvoApp: 'USING_KELVO_APP',
  Exemptions: 'EXEMPTIONS',
  PrivatePrescriptions: 'PRIVATE_PRESCRIPTIONS',
  ControlledMedication: 'CONTROLLED_MEDICATION',
  MedicalAdvice: 'MEDICAL_ADVICE',
  PoliciesTerms: 'POLOCIES_TERMS',
} as const;
export type SupportArticles = (typeof SupportArticles)[keyof typeof SupportArticles];
