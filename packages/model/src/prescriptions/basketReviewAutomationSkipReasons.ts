/** Why the automatic review leaves a prescription to a person. */
export const BasketReviewAutomationSkipReasons = {
  PharmacyBranchFeatureFlagOff: 'pharmacy_branch_feature_flag_off',
  PrescriptionNotNhs: 'prescription_not_nhs',
  PatientNotExempt: 'patient_not_exempt',
  PatientIsDosette: 'patient_is_dosette',
  PatientIsErd: 'patient_is_erd',
  PrescriptionItemsNotFromStockManagedLines: 'prescription_items_not_from_stock_managed_lines',
  PrescriptionItemsCd: 'prescription_items_cd',
  PrescriptionItemsFridge: 'prescription_items_fridge',
  PrescriptionItemsRequireManualReview: 'prescription_items_require_manual_review',
  PrescriptionItemsLowStock: 'prescription_items_low_stock',
  PrescriptionItemsBranded: 'prescription_items_branded',
} as const;
export type BasketReviewAutomationSkipReasons =
  (typeof BasketReviewAutomationSkipReasons)[keyof typeof BasketReviewAutomationSkipReasons];

export const basketReviewAutomationSkipReasonsLabel: Readonly<Record<BasketReviewAutomationSkipReasons, string>> = {
  pharmacy_branch_feature_flag_off: 'Pharmacy branch feature flag off',
  prescription_not_nhs: 'Prescription not NHS',
  patient_not_exempt: 'Patient pays for their medication',
  patient_is_dosette: 'Patient is dosette',
  patient_is_erd: 'Patient is eRD',
  prescription_items_not_from_stock_managed_lines: 'Prescription item not included',
  prescription_items_cd: 'Prescription contains CD item',
  prescription_items_fridge: 'Prescription contains Fridge item',
  prescription_items_require_manual_review: 'Prescription contains Brand specific item',
  prescription_items_low_stock: 'No stock available',
  prescription_items_branded: 'Prescription contains branded item',
};
