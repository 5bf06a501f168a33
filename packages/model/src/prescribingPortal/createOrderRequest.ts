import {
  array,
  bool,
  integer,
  isoDateOfBirth,
  isoDateTime,
  model,
  modelValidator,
  opaqueText,
  optional,
  phoneNumber,
  type Validated,
} from '@kelvo/validation';

const prescribingPortalQuestionAndAnswerModel = model({
  questionType: optional(opaqueText()),
  question: opaqueText(),
  questionSubtext: optional(opaqueText()),
  answer: opaqueText(),
  extraInfo: optional(opaqueText()),
});
export type PrescribingPortalQuestionAndAnswer = Validated<typeof prescribingPortalQuestionAndAnswerModel>;
const questionAndAnswer = modelValidator(prescribingPortalQuestionAndAnswerModel);

const prescribingPortalConsultationModel = model({
  treatmentSummary: optional(opaqueText()),
  consultationQuestionsAndAnswers: array(questionAndAnswer),
  hasAllergies: optional(bool()),
  allergiesDetails: optional(opaqueText()),
  hasCurrentMedication: optional(bool()),
  currentMedicationDetails: optional(opaqueText()),
  consultationId: optional(opaqueText()),
  consultationJoinUrl: optional(opaqueText()),
  consultationJoinDateTime: optional(isoDateTime()),
  additionalRequirements: optional(opaqueText()),
  externalId: optional(opaqueText()),
  consultationConfirmedAt: optional(isoDateTime()),
  consultationConfirmedBy: optional(opaqueText()),
  questionnaireScore: optional(integer()),
  questionnaireApproved: optional(bool()),
});

const prescribingPortalOrderItemModel = model({
  productId: opaqueText(),
  quantity: integer(),
  pharmacyNote: optional(opaqueText()),
  dosageInstructions: optional(opaqueText()),
});
export type PrescribingPortalOrderItem = Validated<typeof prescribingPortalOrderItemModel>;

const prescribingPortalAddressModel = model({
  line1: opaqueText(),
  line2: optional(opaqueText()),
  line3: optional(opaqueText()),
  town: opaqueText(),
  postcode: opaqueText(),
});

const prescribingPortalPatientModel = model({
  email: opaqueText(),
  givenNames: opaqueText(),
  familyNames: opaqueText(),
  dateOfBirth: isoDateOfBirth(),
  sex: optional(opaqueText()),
  genderIdentity: optional(opaqueText()),
  genderIdentityAdditionalInfo: optional(opaqueText()),
  mobile: phoneNumber(),
  address: modelValidator(prescribingPortalAddressModel),
});

const prescribingPortalPatientConsentModel = model({
  informGp: bool(),
  patientConsent: bool(),
  informGpDetails: optional(opaqueText()),
  termsAndConditions: bool(),
});

const anyOrderRequest = model({
  /** The sender's own id of the order. */
  externalId: optional(opaqueText()),
  callbackUrl: optional(opaqueText()),
  patientConsent: optional(modelValidator(prescribingPortalPatientConsentModel)),
  assignedPrescriberEmail: optional(opaqueText()),
});

export const createOrderRequestModel = model({
  patient: modelValidator(prescribingPortalPatientModel),
  items: array(modelValidator(prescribingPortalOrderItemModel), 1),
  consultation: optional(modelValidator(prescribingPortalConsultationModel)),
  ...anyOrderRequest,
  prescriptionMaxDispenses: optional(integer()),
});
export type CreateOrderRequest = Validated<typeof createOrderRequestModel>;
export const validateCreateOrderRequest = modelValidator(createOrderRequestModel);

/** The patient and the items are those of the order that it repeats. */
export const createRepeatOrderRequestModel = model({
  deliveryAddress: optional(modelValidator(prescribingPortalAddressModel)),
  consultation: array(questionAndAnswer, 1),
  ...anyOrderRequest,
});
export type CreateRepeatOrderRequest = Validated<typeof createRepeatOrderRequestModel>;
export const validateCreateRepeatOrderRequest = modelValidator(createRepeatOrderRequestModel);

export const stringifiedPrescribingPortalOrderItem = (item: PrescribingPortalOrderItem): string => JSON.stringify(item);

export const parseStringifiedPrescribingPortalOrderItem = (json: string): PrescribingPortalOrderItem =>
  JSON.parse(json);

export const stringifiedPrescribingPortalQuestionsAndAnswers = (
  questionsAndAnswers: PrescribingPortalQuestionAndAnswer[],
): string => JSON.stringify(questionsAndAnswers);

export const parseStringifiedPrescribingPortalQuestionsAndAnswers = (
  json: string,
): PrescribingPortalQuestionAndAnswer[] => JSON.parse(json);
