import {
  getHealthcareProviderBranding,
  type HealthcareProvider,
  HealthcareProviderAccessScope,
  KnownHealthcareProviderId,
  OrderCostCalculationMethod,
} from '@kelvo/model';

const provider = (id: string, name: string, isPrivateProvider: boolean): HealthcareProvider => ({
  id,
  name,
  patientFacingName: name,
  isPrivateProvider,
  isPartner: isPrivateProvider,
  dateCreated: new Date('2020-01-01'),
  configuration: {
    orders: {
      isAutoDeliveryEnabled: !isPrivateProvider,
      isRepeatMedicationsAvailable: !isPrivateProvider,
      isDeliveryAddressEnteredOnOrderCreation: false,
      isDeliveryOptionEnteredOnOrderCreation: false,
      orderCostCalculationMethod: isPrivateProvider
        ? OrderCostCalculationMethod.overallCost
        : OrderCostCalculationMethod.prescribableCharges,
      isPrescriptionProvidedExternally: false,
    },
    support: {termsAndConditionsLink: 'https://kelvo.example/terms', pharmacyTel: '+442079460000'},
    branding: getHealthcareProviderBranding(id),
    notifications: {suppressAllCommsToCustomer: false},
    accessScope: [HealthcareProviderAccessScope.Portal],
  },
});

export const seedProviders = (): HealthcareProvider[] => [
  provider(KnownHealthcareProviderId.NHS, 'NHS', false),
  provider(KnownHealthcareProviderId.KelvoClinic, 'Kelvo Clinic', true),
  {...provider(KnownHealthcareProviderId.DodiV21, 'Dodi', true), parentId: KnownHealthcareProviderId.KelvoClinic},
];
