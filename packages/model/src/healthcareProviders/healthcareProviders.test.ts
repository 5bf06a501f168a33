/*
 * Checks parent lookups, display names, branding links and configuration validation, mostly
 * against one small family of providers. Group is the parent of Region and Region of Clinic, while
 * Alone has no parent and Orphan names one that is not in the list. Of these only Group carries a
 * configuration, so a lookup from Clinic has to climb two steps. The tests share these fixtures
 * without changing them, and build further providers where a case needs another shape.
 */
import {faults} from '../testing';
import type {HealthcareProvider} from './healthcareProvider';
import {getHealthcareProviderBranding} from './healthcareProviderBranding';
import {
  type HealthcareProviderConfiguration,
  validateHealthcareProviderConfiguration,
} from './healthcareProviderConfiguration';
import {getConfiguration, getConfigurationSync, getRootProvider, getRootProviderSync} from './providerAncestors';
import {
  getChildrenProviderPharmacyNames,
  getHealthcareProviderSelectOptions,
  mapHealthcareProvidersToRow,
  pharmacyNameForHealthcareProvider,
} from './providerNames';

/**
 * The lookup tests compare this object by identity, so a lookup that returned a copy would fail
 * them. The validation cases spread it and change one part each.
 */
const configuration: HealthcareProviderConfiguration = {
  orders: {
    isAutoDeliveryEnabled: false,
    isRepeatMedicationsAvailable: true,
    isDeliveryAddressEnteredOnOrderCreation: false,
    isDeliveryOptionEnteredOnOrderCreation: false,
    orderCostCalculationMethod: 'overallCost',
    isPrescriptionProvidedExternally: false,
  },
  support: {termsAndConditionsLink: 'https://clinic.example/terms', pharmacyTel: '+442079460000'},
  notifications: {suppressAllCommsToCustomer: false},
  accessScope: ['api'],
};

/**
 * The name equals the id, so expected texts can be read off the ids. `fields` is spread last and
 * can therefore override anything, even `parentId` with null.
 */
const provider = (id: string, parentId?: string, fields?: Partial<HealthcareProvider>): HealthcareProvider => ({
  id,
  name: id,
  parentId,
  isPrivateProvider: true,
  isPartner: true,
  dateCreated: new Date(0),
  ...fields,
});

const group = provider('Group', undefined, {configuration});
const region = provider('Region', 'Group');
const clinic = provider('Clinic', 'Region', {shortName: 'Cl'});
const alone = provider('Alone');
const orphan = provider('Orphan', 'Gone');
const providers = [group, region, clinic, alone, orphan];
/**
 * Gives undefined for an unknown id such as 'Gone', which the climb has to report.
 */
const find = (id: string) => providers.find(each => each.id === id);

describe('a provider finds', () => {
  test('its configuration at its nearest configured ancestor, asking for no more than it needs', async () => {
    const lookUp = jest.fn(find);
    expect(getConfigurationSync(clinic, lookUp)).toBe(configuration);
    // Clinic is not asked for, since the caller already holds it, and each parent is asked for
    // once, nearest first.
    expect(lookUp.mock.calls).toEqual([['Region'], ['Group']]);
    // Group has its own configuration, so even a lookup that finds nothing is enough.
    expect(getConfigurationSync(group, () => undefined)).toBe(configuration);
    await expect(getConfiguration(clinic, async id => find(id))).resolves.toBe(configuration);
  });

  test('its root', async () => {
    expect(getRootProviderSync(clinic, providers)).toBe(group);
    expect(getRootProviderSync(group, providers)).toBe(group);
    await expect(getRootProvider(clinic, async id => find(id))).resolves.toBe(group);
  });

  // Alone ends at a root without configuration, while Orphan fails earlier, at the lookup of its
  // parent. Both variants must give the same message.
  test.each([
    ['no configuration', alone, 'Failed to get configuration for Alone'],
    ['no parent', orphan, 'Failed to get healthcare provider Gone while getting config for Orphan'],
  ])('%s, and says so', async (_what, from, message) => {
    expect(() => getConfigurationSync(from, find)).toThrow(message);
    await expect(getConfiguration(from, async id => find(id))).rejects.toThrow(message);
  });

  test('the way out of a circle of parents', () => {
    // The circle is B and C, and the start A lies outside it, so comparing parents with the start
    // alone would never end. The message ends with the id of the start, which is what 'A' matches.
    const circle = [provider('A', 'B'), provider('B', 'C'), provider('C', 'B')];
    expect(() => getRootProviderSync(circle[0], circle)).toThrow('A');
    expect(() => getRootProviderSync(orphan, providers)).toThrow(
      'Failed to get healthcare provider Gone while getting root provider for Orphan',
    );
  });
});

test('pickers and tables name a provider after its family', () => {
  expect(pharmacyNameForHealthcareProvider({name: 'Clinic', shortName: ''})).toBe('Clinic');
  // Region is missing because it has a child itself; its name survives inside Clinic's text.
  expect(getChildrenProviderPharmacyNames(group, providers)).toEqual([
    {value: 'Clinic', display: 'Group (Region) (Cl)'},
  ]);
  // Sorted by the displayed text, not by id. Orphan is not offered, as it has a parent id and so
  // is no root, and no listed provider is its parent.
  expect(getHealthcareProviderSelectOptions(providers)).toEqual([
    {value: 'Alone', display: 'Alone'},
    {value: 'Group', display: 'Group'},
    {value: 'Region', display: 'Group (Region)'},
    {value: 'Clinic', display: 'Group (Region) (Cl)'},
  ]);
  const child = provider('Child', 'Clinic', {isPartner: false});
  const parents = mapHealthcareProvidersToRow([
    clinic,
    child,
    region,
    orphan,
    provider('Root', undefined, {parentId: null}),
  ]);
  // In order: Region is listed but has no short name, Clinic is listed as 'Cl', Group is not in
  // this list so its id stands in, the same goes for Gone, and null stays null.
  expect(parents.map(row => row.parentProviderName)).toEqual([undefined, 'Cl', 'Group', 'Gone', null]);
  expect(parents.map(row => row.partnershipStatus)).toContain('Non-partner');
});

test('a provider has its pictures under its own name', () => {
  expect(getHealthcareProviderBranding('KelvoClinic')).toMatchObject({
    logoDark: 'https://branding.kelvo.example/kelvoclinic/kelvoclinic-dark.svg',
    logoImageDark: 'https://branding.kelvo.example/kelvoclinic/kelvoclinic-dark.png',
    holidayEmailBanner: 'https://branding.kelvo.example/kelvoclinic/kelvoclinic-holiday-email-banner.png',
  });
  // For this provider the plain logo links must equal the image links, whereas KelvoClinic's dark
  // pair differs in its extension.
  const {logoDark, logoLight, logoImageDark, logoImageLight} = getHealthcareProviderBranding('Didozer');
  expect([logoDark, logoLight]).toEqual([logoImageDark, logoImageLight]);
});

describe('a configuration', () => {
  const {accessScope, ...withoutScope} = configuration;

  // Each row holds a title, a value and the expected faults as path and code; an empty list means
  // valid. The last engine is named like a property that plain objects inherit, so a lookup by
  // name must not mistake it for a known engine.
  test.each<[string, unknown, string[]]>([
    ['passes', configuration, []],
    ['may leave out its access scope', withoutScope, []],
    [
      'takes the address where it takes the delivery option',
      {...configuration, orders: {...configuration.orders, isDeliveryOptionEnteredOnOrderCreation: true}},
      ['orders.isDeliveryAddressEnteredOnOrderCreation EXPECTED_VALUE'],
    ],
    [
      'has the prices of its engine',
      {...configuration, pricing: {pricingEngine: 'medication_bundle_cost_plus_delivery_v2', bundles: 5}},
      ['pricing.bundles EXPECTED_ARRAY'],
    ],
    ['may name another engine', {...configuration, pricing: {pricingEngine: 'constructor'}}, []],
  ])('%s', (_what, value, expected) => {
    expect(faults(validateHealthcareProviderConfiguration, value)).toEqual(expected);
  });
});
