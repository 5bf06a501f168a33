/**
 * Names the kinds of data consent; the values are the field names in requests, so changing one
 * changes what the validator accepts.
 */
export const DataConsentType = {
  MarketingEmails: 'marketing_emails',
  PersonalisedProfile: 'personalised_profile',
  AutomatedDecisionMaking: 'automated_decision_making',
  ShareWithNHS: 'share_with_nhs',
  ShareWithGovernmentAgencies: 'share_with_government_agencies',
  ShareWithCommercialPartners: 'share_with_commercial_partners',
  PatientResearchGroup: 'patient_research_group',
} as const;
export type DataConsentType = (typeof DataConsentType)[keyof typeof DataConsentType];
