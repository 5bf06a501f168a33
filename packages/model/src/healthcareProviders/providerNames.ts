/*
 * Builds the names under which providers appear in pickers and tables. The picker texts come from
 * a recursion in which each level puts its own name before the texts of its descendants, so they
 * read from the top down. Parents are resolved only within the list that the caller passes.
 */
import type {SelectOption} from '../selectOption';
import type {HealthcareProvider} from './healthcareProvider';

type Provider = Pick<HealthcareProvider, 'id' | 'name' | 'shortName' | 'parentId'>;

/**
 * An empty short name falls back to the full name as well, which `??` would not do.
 */
export const pharmacyNameForHealthcareProvider = ({shortName, name}: Pick<HealthcareProvider, 'shortName' | 'name'>) =>
  shortName || name;

/**
 * The provider's descendants, each named after its whole line: "A (B) (C)".
 * Those with children of their own are left out unless `includeParents`.
 */
export function getChildrenProviderPharmacyNames(
  provider: Provider,
  providers: readonly Provider[],
  includeParents = false,
  isTopLevel = true,
): SelectOption[] {
  const name = pharmacyNameForHealthcareProvider(provider);
  // Only the outermost name stands without brackets. For Clinic, the inner call gives "(Region)
  // (Cl)" and the outer one makes it "Group (Region) (Cl)".
  const prefix = isTopLevel ? name : `(${name})`;
  return providers
    .filter(({parentId}) => parentId === provider.id)
    .flatMap(child => {
      const descendants = getChildrenProviderPharmacyNames(child, providers, includeParents, false);
      const options = descendants.map(({value, display}) => ({value, display: `${prefix} ${display}`}));
      if (descendants.length > 0 && !includeParents) return options;
      // A child comes before its own descendants; for one without children `options` is empty and
      // this is the only entry.
      return [{value: child.id, display: `${prefix} (${pharmacyNameForHealthcareProvider(child)})`}, ...options];
    });
}

/**
 * Starts from the providers without a parent id, so one whose parent is not in the list does not
 * appear.
 */
export const getHealthcareProviderSelectOptions = (providers: readonly Provider[]): SelectOption[] =>
  providers
    .filter(({parentId}) => !parentId)
    .flatMap(root => [
      {value: root.id, display: pharmacyNameForHealthcareProvider(root)},
      ...getChildrenProviderPharmacyNames(root, providers, true),
    ])
    .sort((a, b) => a.display.localeCompare(b.display, 'en-GB'));

export interface HealthcareProviderRow {
  id: string;
  name: string;
  shortName?: string | null;
  parentProviderName?: string | null;
  partnershipStatus: 'Partner' | 'Non-partner';
  dateCreated: Date;
}

export function mapHealthcareProvidersToRow(providers: readonly HealthcareProvider[]): HealthcareProviderRow[] {
  return providers.map(({id, name, shortName, parentId, isPartner, dateCreated}) => {
    // When nothing is found, the row shows the parent id itself, which is null or undefined for a
    // root. A parent that is found without a short name leaves the column empty.
    const parent = providers.find(provider => provider.id === parentId);
    return {
      id,
      name,
      shortName,
      parentProviderName: parent ? parent.shortName : parentId,
      partnershipStatus: isPartner ? 'Partner' : 'Non-partner',
      dateCreated,
    };
  });
}
