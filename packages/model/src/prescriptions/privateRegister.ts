/*
 * Declares with zod a request for a page of the register and the entries found on it. Only the
 * request's schema is exported, to check input at run time. The schemas of entries stay in this
 * module, where they serve to derive the type of an entry.
 */
import {z} from 'zod';

/** One page of the register of private prescriptions that each pharmacy branch keeps. */
export const privateRegisterEntryRequestSchema = z.object({
  pageNumber: z.coerce.number(),
  pageSize: z.coerce.number(),
  pharmacyBranch: z.string(),
});
/**
 * The type after coercion: a page number given as '2' is turned into 2, while 'abc' becomes NaN
 * and is refused.
 */
export type PrivateRegisterEntryRequest = z.infer<typeof privateRegisterEntryRequestSchema>;

const privateRegisterEntryItemSchema = z.object({
  description: z.string(),
  quantity: z.number(),
  unit: z.string(),
  dosageInstructions: z.string().optional(),
});

/**
 * The times are Date objects, so an entry that has been through JSON, where they turn into texts,
 * doesn't fit. Nullish fields may be null, optional ones only absent.
 */
const privateRegisterEntrySchema = z.object({
  id: z.string(),
  orderId: z.string(),
  orderCreatedAt: z.date(),
  orderNumber: z.string(),
  orderStateChangedToOrderedAt: z.date(),
  patientGivenNames: z.string().optional(),
  patientFamilyNames: z.string().optional(),
  patientAddressLine1: z.string().optional(),
  patientAddressLine2: z.string().nullish(),
  patientAddressLine3: z.string().nullish(),
  patientAddressPostTown: z.string().optional(),
  patientAddressPostcode: z.string().optional(),
  prescriberName: z.string().optional(),
  prescriberGmcNumber: z.string().optional(),
  healthcareProviderId: z.string(),
  prescriptionAddressLine1: z.string().nullish(),
  prescriptionAddressLine2: z.string().nullish(),
  prescriptionAddressLine3: z.string().nullish(),
  prescriptionAddressPostTown: z.string().nullish(),
  prescriptionAddressPostcode: z.string().nullish(),
  orderItems: z.array(privateRegisterEntryItemSchema),
});
export type PrivateRegisterEntry = z.infer<typeof privateRegisterEntrySchema>;
