/** Whether the patient agrees to the terms of who prescribed. */
export const TermsConditions = () => null;
