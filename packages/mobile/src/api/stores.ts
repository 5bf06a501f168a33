import {AddressStore} from './addressStore';
import type {ApiClient} from './apiClient';
import {AuthStore} from './authStore';
import {CardStore} from './cardStore';
import {CheckoutStore} from './checkoutStore';
import {CustomerMessagingStore} from './customerMessagingStore';
import {CustomerRepeatsStore} from './customerRepeatsStore';
import {CustomerStore} from './customerStore';
import {GpStore} from './gpStore';
import {HealthcareProviderStore} from './healthcareProviderStore';
import {LinkedAccountsStore} from './linkedAccountsStore';
import {NotificationConfigStore} from './notificationConfigStore';
import {OrderStore} from './orderStore';
import {PatientFeedbackStore} from './patientFeedbackStore';
import {RepeatRequestStore} from './repeatRequestStore';
import {SettingsStore} from './settingsStore';

/** One store per resource of the pharmacy's server: the only places where its endpoints are written. */
export class Stores {
  constructor(
    api: ApiClient,
    readonly auth = new AuthStore(api),
    readonly customers = new CustomerStore(api),
    readonly orders = new OrderStore(api),
    readonly addresses = new AddressStore(api),
    readonly gp = new GpStore(api),
    readonly healthcareProviders = new HealthcareProviderStore(api),
    readonly settings = new SettingsStore(api),
    readonly customerRepeats = new CustomerRepeatsStore(api),
    readonly repeatRequests = new RepeatRequestStore(api),
    readonly cardStore = new CardStore(api),
    readonly notificationConfig = new NotificationConfigStore(api),
    readonly customerMessaging = new CustomerMessagingStore(api),
    readonly patientFeedbackStore = new PatientFeedbackStore(api),
    readonly linkedAccounts = new LinkedAccountsStore(api),
    readonly checkout = new CheckoutStore(api),
  ) {}
}
