import type {
  Customer,
  CustomerConsentUpdateRequest,
  CustomerDeliveryAddress,
  CustomerPromotion,
  DataConsent,
  ExemptionUpdate,
  NominationDeactivationReason,
  RegistrationDetails,
} from '@kelvo/model';
import {type AxiosResponse, isAxiosError} from 'axios';
import type {LocalFile} from '../platform/formFile';
import {type ApiClient, LONGEST_CHANGE, path} from './apiClient';
import {logFailure} from './logFailure';
import {unlessGone} from './unlessGone';

type NewDeliveryAddress = Omit<CustomerDeliveryAddress, 'id' | 'customerId'>;

/** The signed-in patient's own records, from the first answer of a registration on. */
export class CustomerStore {
  constructor(readonly api: ApiClient) {}

  updateRegistration(registration: object): Promise<RegistrationDetails> {
    return this.api.patch({
      url: '/registrations/me',
      attributes: {...registration, agreedTermsAndConditions: true},
      timeout: LONGEST_CHANGE,
    });
  }

  updateConsent(consent: CustomerConsentUpdateRequest): Promise<Customer> {
    return this.api.patch({url: '/customers/me/consent', attributes: {...consent}, timeout: LONGEST_CHANGE});
  }

  updateDataConsent(consent: Partial<DataConsent>): Promise<DataConsent> {
    return this.api.patch({url: '/customers/me/dataconsent', attributes: {...consent}, timeout: LONGEST_CHANGE});
  }

  /** Null when there is none, nothing when the request failed. */
  getRegistration(): Promise<RegistrationDetails | null | undefined> {
    return this.read('/registrations/me', 'Could not read the registration');
  }

  /** Null when there is none, nothing when the request failed. */
  getCustomer(): Promise<Customer | null | undefined> {
    return this.read('/customers/me', 'Could not read the customer');
  }

  /** Null when there is none, nothing when the request failed. */
  getCustomerWithLatestConsent(): Promise<Customer | null | undefined> {
    return this.read('/customers/me/consent', 'Could not read the customer and their consent');
  }

  uploadProofOfIdentity(file: LocalFile): Promise<unknown> {
    return this.api.request({method: 'PUT', url: '/registrations/me/identity/upload', files: [file]});
  }

  uploadExemptionEvidence(file: LocalFile): Promise<Partial<Customer>> {
    return this.api.request({method: 'PUT', url: '/customers/me/evidence/upload', files: [file]});
  }

  updateRegistrationExemption(exemption: ExemptionUpdate): Promise<unknown> {
    return this.api.patch({url: '/registrations/me/exemption', attributes: {...exemption}, timeout: LONGEST_CHANGE});
  }

  updateExemption(exemption: ExemptionUpdate): Promise<Customer> {
    return this.api.patch({url: '/customers/me/exemption', attributes: {...exemption}, timeout: LONGEST_CHANGE});
  }

  async register(customer: object): Promise<void> {
    await this.api.create({url: '/customers/me', attributes: {...customer}});
  }

  markWelcomeMessageSeen(): Promise<unknown> {
    return this.api.patch({url: '/customers/me', attributes: {welcomeMessageSeen: true}});
  }

  getEvidenceUrl(customerId: string): Promise<{link: string}> {
    return this.api.get({url: path`/customers/${customerId}/evidence`});
  }

  getDataConsent(): Promise<DataConsent> {
    return this.api.get({url: '/customers/me/dataconsent'});
  }

  getDeactivationReasons(): Promise<NominationDeactivationReason[]> {
    return this.api.getMultiple({url: '/customers/me/deactivate-nomination'});
  }

  async captureDeactivateNominationReason(reason: {reasonId: string; feedback?: string}): Promise<void> {
    await this.api.create({url: '/customers/me/deactivate-nomination', attributes: reason, timeout: LONGEST_CHANGE});
  }

  completeGuestCustomerRegistration(registration: {
    password: string;
    agreedTermsAndConditions: boolean;
  }): Promise<unknown> {
    return this.api.patch({url: '/customers/me/complete-registration', attributes: registration});
  }

  updatePrivateToNhsOnboarding(step: object): Promise<Customer> {
    return this.api.patch({url: '/customers/me/nhs', attributes: step});
  }

  registerBiometrics(publicKey: string, deviceId: string): Promise<unknown> {
    return this.api.create({url: '/customers/me/biometrics', attributes: {publicKey, deviceId}});
  }

  async updateNhsNumber(nhsNumber: string): Promise<void> {
    await this.api.patch({url: '/customers/me/updateNhsNumber', attributes: {nhsNumber}});
  }

  getAppliedPromotions(): Promise<CustomerPromotion[]> {
    return this.api.getMultiple({url: '/customers/me/promotions'});
  }

  async setNotificationModalSeen(seen: boolean): Promise<void> {
    await this.api.patch({url: '/customers/me/notificationModalSeen', attributes: {seen}});
  }

  updateExpressCheckout(choice: {hasAutoOrderingStatus: boolean}): Promise<unknown> {
    return this.api.patch({url: '/customers/me/expresscheckout', attributes: choice, timeout: LONGEST_CHANGE});
  }

  getDeliveryAddresses(): Promise<CustomerDeliveryAddress[]> {
    return this.api.getMultiple({url: '/customers/me/delivery-addresses'});
  }

  updateCustomerDeliveryAddress(address: NewDeliveryAddress): Promise<unknown> {
    return this.api.patch({url: '/customers/me/delivery-address', attributes: address, timeout: LONGEST_CHANGE});
  }

  updateFeedbackLastSeenTimestamp(): Promise<Customer> {
    return this.api.create({url: '/customers/me/update-feedback-last-seen', attributes: {}});
  }

  updateCustomerNumbers(mobile?: string | null, landline?: string | null): Promise<Customer> {
    return this.api.patch({
      url: '/customers/me/change-contact-details',
      attributes: {mobile, landline},
      timeout: LONGEST_CHANGE,
    });
  }

  updateAddress(address: CustomerDeliveryAddress): Promise<unknown> {
    return this.api.patch({url: '/customers/me/addresses', attributes: address, timeout: LONGEST_CHANGE});
  }

  deleteAddress(id: string): Promise<AxiosResponse> {
    return unlessGone(this.api.delete({url: path`/customers/me/addresses/${id}`, timeout: LONGEST_CHANGE}));
  }

  createCustomerAdditionalDeliveryAddress(address: NewDeliveryAddress): Promise<CustomerDeliveryAddress> {
    return this.api.create({url: '/customers/me/add-additional-address', attributes: address, timeout: LONGEST_CHANGE});
  }

  setDefaultAddress(choice: {addressId: string}): Promise<CustomerDeliveryAddress[]> {
    return this.api.patch({url: '/customers/me/set-default-address', attributes: choice, timeout: LONGEST_CHANGE});
  }

  updateEmailAddress(change: {email: string}): Promise<Customer> {
    return this.api.patch({url: '/customers/me/update-updated-email-address', attributes: change});
  }

  updateGpChangeModalSeen(): Promise<Pick<Customer, 'gpUpdatedMessagingSeen'>> {
    return this.api.patch({url: '/customers/me/set-gp-change-modal-seen', attributes: {}, timeout: LONGEST_CHANGE});
  }

  private async read<T>(url: string, failure: string): Promise<T | null | undefined> {
    try {
      return await this.api.get<T>({url});
    } catch (error) {
      logFailure(failure, error);
      return isAxiosError(error) && error.response?.status === 404 ? null : undefined;
    }
  }
}
