import {randomUUID} from 'node:crypto';
import {
  type Address,
  addressToDeliveryAddress,
  CustomerAddressType,
  type CustomerDeliveryAddress,
  CustomerType,
  getAddressTextFromDeliveryAddress,
  KnownHealthcareProviderId,
  multiElements,
  singleElement,
  validateAddCustomerAdditionalDeliveryAddressModel,
  validateAutoOrderingStatusUpdate,
  validateCompleteGuestCustomerRegistrationCmd,
  validateCustomerBiometricsRequest,
  validateCustomerConsentUpdateRequest,
  validateCustomerEditAddress,
  validateDataConsent,
  validateNhsNumberUpdate,
  validateNotificationModalSeenUpdate,
  validateRegisterCustomerRequest,
  validateSelectedDeactivationReasonSubmission,
  validateSetDefaultAddress,
  validateUpdateContactDetails,
  validateUpdateCustomerDeliveryAddressModel,
  validateUpdateCustomerEmail,
  validateUpdateCustomerPatientRequest,
  validateUpdateCustomerRegistration,
  validateUpdateExemption,
  validateUpdateTelemedicineNhsOnboardingRequest,
} from '@kelvo/model';
import {password} from '@kelvo/password-strength-validator';
import {addressText} from '../addressText';
import {whereIs} from '../delivery';
import type {Person} from '../records';
import {Answer, attributes, found, INVALID, Refusal, type SignedInRequest, signedIn} from '../routes';
import {mailConfirmation} from './auth';

/** Changes the customer and answers with the whole record. */
function change({customer}: Person, changes: object) {
  return singleElement(Object.assign(found(customer), changes));
}

export const addressesOf = ({customer}: Person): CustomerDeliveryAddress[] => {
  const known = found(customer);
  known.deliveryAddresses ??= [];
  return known.deliveryAddresses;
};

/** One address is the default; whichever was before becomes one of the others. */
function makeDefault(addresses: CustomerDeliveryAddress[], chosen: CustomerDeliveryAddress) {
  for (const address of addresses)
    if (address.addressType === CustomerAddressType.Default) address.addressType = CustomerAddressType.Additional;
  chosen.addressType = CustomerAddressType.Default;
}

/** The address of an order becomes the patient's default one, and is saved if it wasn't. */
export function keepAsDefault(person: Person, address: Address) {
  const addresses = addressesOf(person);
  const saved = addresses.find(known => getAddressTextFromDeliveryAddress(known) === addressText(address));
  if (saved) return makeDefault(addresses, saved);
  const details = addressToDeliveryAddress(address, CustomerAddressType.Default);
  const added = {...details, id: randomUUID(), customerId: person.id};
  makeDefault(addresses, added);
  addresses.push(added);
}

/** Auto Delivery goes by post, where no courier would be quicker. */
function endAutoDeliveryOutOfReach({customer}: Person) {
  const known = found(customer);
  const home = known.deliveryAddresses?.find(({addressType}) => addressType === CustomerAddressType.Default);
  if (home && !whereIs(home.addressPostcode ?? '').isEnglandAndNotSameDayZone) known.autoOrderingStatus = false;
}

const exemption = (request: SignedInRequest) => {
  const {exemptionCode} = attributes(request, validateUpdateExemption);
  const exemptionUpdated = new Date().toISOString();
  // Without an exemption there is nothing to prove.
  if (exemptionCode === 'none') return {exemptionCode: null, exemptionEvidenceFileId: undefined, exemptionUpdated};
  return {exemptionCode, exemptionUpdated};
};

/** The one file of a form. */
function photo(form: unknown) {
  const [, type, bytes] = /Content-Type: (\S+).*?\r\n\r\n(.*)\r\n--/is.exec(String(form)) ?? [];
  if (!bytes) throw new Refusal(400, INVALID, 'There is no file in the form');
  return {type, bytes: Buffer.from(bytes, 'latin1')};
}

const nhs = {id: KnownHealthcareProviderId.NHS, name: 'NHS', isPrivateProvider: false};

const deactivationReasons = [
  {id: 'moving', reasonText: 'I am moving away', requestFeedback: false},
  {id: 'other-pharmacy', reasonText: 'I prefer another pharmacy', requestFeedback: false},
  {id: 'other', reasonText: 'Something else', requestFeedback: true},
];

export const customerRoutes = signedIn({
  'GET /registrations/me': ({person}) => singleElement(found(person.registration)),
  'PATCH /registrations/me': request => {
    const registration = found(request.person.registration);
    return singleElement(Object.assign(registration, attributes(request, validateUpdateCustomerRegistration)));
  },
  'PUT /registrations/me/identity/upload': ({person}) => {
    const proofOfIdentityFileId = randomUUID();
    Object.assign(found(person.registration ?? person.customer), {proofOfIdentityFileId});
    return singleElement({proofOfIdentityFileId});
  },
  'PATCH /registrations/me/exemption': request =>
    singleElement(Object.assign(found(request.person.registration), exemption(request))),

  'GET /customers/me': ({person}) => singleElement(found(person.customer)),
  'POST /customers/me': request => {
    const {person} = request;
    const {id, agreedNomination} = found(person.registration);
    const details = attributes(request, validateRegisterCustomerRequest);
    person.customer = {
      ...Object.fromEntries(Object.entries(details).filter(([, value]) => value !== null)),
      dateOfBirth: details.dateOfBirth.toISOString(),
      id,
      email: person.email,
      customerType: CustomerType.FullUser,
      registered: new Date().toISOString(),
      fullName: `${details.givenNames} ${details.familyNames}`,
      combinedNames: `${details.givenNames} ${details.familyNames}`,
      healthcareProviders: [nhs],
      nominationConsent: agreedNomination,
      deliveryAddresses: [],
    };
    person.registration = undefined;
    return singleElement({});
  },
  'PATCH /customers/me': request => change(request.person, attributes(request, validateUpdateCustomerPatientRequest)),
  'GET /customers/me/consent': ({person}) => singleElement(found(person.customer)),
  'PATCH /customers/me/consent': request => {
    const {customer, registration} = request.person;
    const {update, updates = []} = attributes(request, validateCustomerConsentUpdateRequest);
    const nominationConsent = [update, ...updates].findLast(Boolean)?.consentState;
    // A new patient consents just before they become a customer.
    if (!customer) return singleElement(Object.assign(found(registration), {agreedNomination: nominationConsent}));
    if (!nominationConsent) customer.nomination = null;
    return change(request.person, {nominationConsent, nominationTime: new Date().toISOString()});
  },
  'GET /customers/me/dataconsent': ({person}) => singleElement(person.dataConsent),
  'PATCH /customers/me/dataconsent': request =>
    singleElement(Object.assign(request.person.dataConsent, attributes(request, validateDataConsent))),
  'PUT /customers/me/evidence/upload': ({person, body, pharmacy}) => {
    const exemptionEvidenceFileId = randomUUID();
    pharmacy.records.photos.set(exemptionEvidenceFileId, photo(body));
    return change(person, {exemptionEvidenceFileId});
  },
  'PATCH /customers/me/exemption': request => change(request.person, exemption(request)),
  'GET /customers/:id/evidence': ({params, person, headers}) => {
    if (params.id !== person.id) throw new Refusal(403, 'FORBIDDEN');
    return singleElement({link: `http://${headers.host}/dev/photos/${found(person.customer).exemptionEvidenceFileId}`});
  },
  'GET /customers/me/deactivate-nomination': () => multiElements(deactivationReasons),
  'POST /customers/me/deactivate-nomination': request =>
    singleElement(attributes(request, validateSelectedDeactivationReasonSubmission)),
  'PATCH /customers/me/complete-registration': request => {
    if (found(request.person.customer).customerType === CustomerType.FullUser) throw new Refusal(409, 'CONFLICT');
    const validate = validateCompleteGuestCustomerRegistrationCmd(password());
    request.person.password = attributes(request, validate).password;
    return change(request.person, {customerType: CustomerType.FullUser});
  },
  'PATCH /customers/me/nhs': request => {
    const {healthcareProviders = []} = found(request.person.customer);
    return change(request.person, {
      ...attributes(request, validateUpdateTelemedicineNhsOnboardingRequest),
      healthcareProviders: [...healthcareProviders.filter(({id}) => id !== nhs.id), nhs],
    });
  },
  'POST /customers/me/biometrics': request => {
    const {publicKey, deviceId} = attributes(request, validateCustomerBiometricsRequest);
    request.person.biometricKeys.set(deviceId, publicKey);
    return singleElement({});
  },
  'PATCH /customers/me/updateNhsNumber': request =>
    change(request.person, {...attributes(request, validateNhsNumberUpdate), toProvideNhsNumber: false}),
  'GET /customers/me/promotions': ({person}) => multiElements(person.promotions),
  'PATCH /customers/me/notificationModalSeen': request =>
    change(request.person, {notificationModalSeen: attributes(request, validateNotificationModalSeenUpdate).seen}),
  'PATCH /customers/me/expresscheckout': request =>
    change(request.person, {
      autoOrderingStatus: attributes(request, validateAutoOrderingStatusUpdate).hasAutoOrderingStatus,
    }),
  'POST /customers/me/update-feedback-last-seen': ({person}) =>
    change(person, {feedbackModalLastSeen: new Date().toISOString()}),
  'PATCH /customers/me/change-contact-details': request =>
    change(request.person, attributes(request, validateUpdateContactDetails)),
  'PATCH /customers/me/update-updated-email-address': request => {
    const {email} = attributes(request, validateUpdateCustomerEmail);
    mailConfirmation(request, request.person, email);
    return change(request.person, {updatedEmailAddress: email});
  },
  'PATCH /customers/me/set-gp-change-modal-seen': ({person}) => change(person, {gpUpdatedMessagingSeen: true}),

  'GET /customers/me/delivery-addresses': ({person}) => multiElements(addressesOf(person)),
  'PATCH /customers/me/delivery-address': request => {
    const addresses = addressesOf(request.person);
    const details = attributes(request, validateUpdateCustomerDeliveryAddressModel);
    const place = addresses.findIndex(({addressType}) => addressType === details.addressType);
    const changed = {id: addresses[place]?.id ?? randomUUID(), customerId: request.person.id, ...details};
    // Nothing of the old address stays in it.
    addresses.splice(place < 0 ? addresses.length : place, 1, changed);
    endAutoDeliveryOutOfReach(request.person);
    return singleElement(changed);
  },
  'POST /customers/me/add-additional-address': request => {
    const addresses = addressesOf(request.person);
    const details = attributes(request, validateAddCustomerAdditionalDeliveryAddressModel);
    const added = {...details, id: randomUUID(), customerId: request.person.id};
    if (added.addressType === CustomerAddressType.Default) makeDefault(addresses, added);
    addresses.push(added);
    endAutoDeliveryOutOfReach(request.person);
    return singleElement(added);
  },
  'PATCH /customers/me/addresses': request => {
    const details = attributes(request, validateCustomerEditAddress);
    const changed = Object.assign(found(addressesOf(request.person).find(({id}) => id === details.id)), details);
    endAutoDeliveryOutOfReach(request.person);
    return singleElement(changed);
  },
  'DELETE /customers/me/addresses/:id': ({params, person}) => {
    const addresses = addressesOf(person);
    addresses.splice(addresses.indexOf(found(addresses.find(({id}) => id === params.id))), 1);
    return new Answer(204);
  },
  'PATCH /customers/me/set-default-address': request => {
    const addresses = addressesOf(request.person);
    const {addressId} = attributes(request, validateSetDefaultAddress);
    makeDefault(addresses, found(addresses.find(({id}) => id === addressId)));
    endAutoDeliveryOutOfReach(request.person);
    return singleElement(addresses);
  },
});
