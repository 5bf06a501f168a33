/*
 * Holds the shapes of customer notes, of their log and of the requests that create and change
 * them. Stored notes and log entries expect real Date objects, while requests also take text or
 * milliseconds and turn them into a Date. The types are inferred from the schemas, so for requests
 * they describe the parsed result, not the raw input.
 */
import {model, modelValidator, opaqueText, optional, type Validated} from '@kelvo/validation';
import {z} from 'zod';
import {validateQueryOptions} from '../rest/queryOptions';

export const customerNotesFilterModel = model({customerId: optional(opaqueText())});
export type CustomerNotesFilter = Validated<typeof customerNotesFilterModel>;
export const validateCustomerNotesQuery = validateQueryOptions(modelValidator(customerNotesFilterModel));

/** What staff wrote about a customer. */
export const customerNote = z.object({
  id: z.string(),
  customerId: z.string(),
  orderId: z.string().nullish(),
  requestId: z.string().nullish(),
  created: z.date(),
  userId: z.string(),
  note: z.string().min(1),
  pinnedAt: z.date().nullish(),
  deletedAt: z.date().nullish(),
  categories: z.array(z.string()).nullish(),
});
export type CustomerNote = z.infer<typeof customerNote>;

/** With the names of who wrote it and who changed it last. */
export const customerNoteResponse = customerNote.extend({
  givenNames: z.string(),
  familyNames: z.string(),
  updatedAt: z.date(),
  lastUpdatedGivenNames: z.string(),
  lastUpdatedFamilyNames: z.string(),
});
export type CustomerNoteResponse = z.infer<typeof customerNoteResponse>;

export const CustomerNoteLogAction = {
  Create: 'create',
  Update: 'update',
  Delete: 'delete',
} as const;
export type CustomerNoteLogAction = (typeof CustomerNoteLogAction)[keyof typeof CustomerNoteLogAction];

/**
 * The enum is built from the values of CustomerNoteLogAction, so an action added there is accepted
 * here at once.
 */
export const customerNoteLogSchema = z.object({
  id: z.string(),
  action: z.enum(CustomerNoteLogAction),
  customerNoteId: z.string(),
  userId: z.string(),
  userName: z.string(),
  createdAt: z.date(),
});
export type CustomerNoteLog = z.infer<typeof customerNoteLogSchema>;

// Coercion alone would make 1970 of null.
const dateFromRequest = z.union([z.string(), z.number(), z.date()]).pipe(z.coerce.date());

/**
 * A date that can't be read, such as 'soon', fails the whole request, as do null and a missing
 * date. An empty note is refused too.
 */
export const createCustomerNoteRequest = z.object({
  customerId: z.string().min(1),
  orderId: z.string().nullish(),
  requestId: z.string().nullish(),
  dateCreated: dateFromRequest,
  note: z.string().min(1),
});
export type CreateCustomerNoteRequest = z.infer<typeof createCustomerNoteRequest>;

/** Null takes the pin off, or brings a deleted note back. */
export const updateCustomerNoteRequest = z.object({
  note: z.string().min(1).optional(),
  pinnedAt: dateFromRequest.nullish(),
  deletedAt: dateFromRequest.nullish(),
});
/**
 * An absent pinnedAt or deletedAt differs from null: absent leaves the field out of the parsed
 * result, null stays in it. Code that applies the update must keep the two apart.
 */
export type UpdateCustomerNoteRequest = z.infer<typeof updateCustomerNoteRequest>;
