/** Invoices are on for every prescriber but those listed in the `patient-order-invoicing` flag. */
export function isInvoicingEnabledForPrescriber(setting: unknown, prescriberId: string | undefined) {
  return Array.isArray(setting) && Boolean(prescriberId) && !setting.includes(prescriberId);
}
