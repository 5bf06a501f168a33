import {bool, isoDateTime, model, modelValidator, optional, text, type Validated} from '@kelvo/validation';

const noteFields = model({
  orderId: text(),
  note: text(),
  pinned: optional(bool()),
  createdAt: isoDateTime(),
  updatedAt: optional(isoDateTime()),
});

/** What a prescriber wrote on an order in the prescribing portal. */
export const validateOrderNote = modelValidator({
  id: text(),
  ...noteFields,
  prescriberName: text(),
});
export type OrderNote = Validated<typeof validateOrderNote>;

export const validateCreateOrderNote = modelValidator({
  ...noteFields,
  createdAt: optional(isoDateTime()),
  prescriberId: optional(text()),
});
export type CreateOrderNote = Validated<typeof validateCreateOrderNote>;

export const UpdateNoteModel = model({
  note: optional(text()),
  pinned: optional(bool()),
  updatedAt: optional(isoDateTime()),
});
export type UpdateNote = Validated<typeof UpdateNoteModel>;
export const validateUpdateNoteModel = modelValidator(UpdateNoteModel);
