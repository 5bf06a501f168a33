/*
 * Climbs from a healthcare provider through its parents, either to the nearest one with a
 * configuration or to the root. One generator holds the walk and its checks and yields the id that
 * it needs next. Two drivers answer it, one directly and one after awaiting, so the synchronous
 * and asynchronous functions share their rules and error messages.
 */
import type {HealthcareProvider} from './healthcareProvider';
import type {HealthcareProviderConfiguration} from './healthcareProviderConfiguration';

type Provider = Pick<HealthcareProvider, 'id' | 'parentId' | 'configuration'>;
type Found<P> = P | null | undefined;

/** Asks for one ancestor after the other, nearest first, until `isReached` or at the root. */
function* climb<P extends Provider>(
  start: P,
  isReached: (provider: P) => boolean,
  purpose: string,
): Generator<string, P, Found<P>> {
  // Holds every id on the way, not just the start, so that a circle further up is found too.
  const visited = new Set([start.id]);
  let current = start;
  // The start is tested first and may itself be the answer, without any lookup. A missing, null or
  // empty parent id marks the root.
  while (!isReached(current) && current.parentId) {
    const {parentId} = current;
    // Checked before the yield, so an id that was already visited is not looked up again.
    if (visited.has(parentId)) {
      throw new Error(`Healthcare provider ${parentId} is its own ancestor, found while ${purpose} for ${start.id}`);
    }
    visited.add(parentId);
    // Hands the id to the driver and resumes with whatever the driver passes to `next`.
    const parent = yield parentId;
    if (!parent) throw new Error(`Failed to get healthcare provider ${parentId} while ${purpose} for ${start.id}`);
    current = parent;
  }
  return current;
}

/**
 * The first `next` takes no value, because it only runs the generator up to its first request.
 */
function follow<P>(climbing: Generator<string, P, Found<P>>, lookUp: (id: string) => Found<P>) {
  let step = climbing.next();
  while (!step.done) step = climbing.next(lookUp(step.value));
  return step.value;
}

/**
 * The lookups run one after the other, since each parent id is known only once the previous
 * provider has arrived.
 */
async function followLater<P>(climbing: Generator<string, P, Found<P>>, lookUp: (id: string) => Promise<Found<P>>) {
  let step = climbing.next();
  while (!step.done) step = climbing.next(await lookUp(step.value));
  return step.value;
}

/** The provider itself or its nearest ancestor that is what the caller looks for; without any, the root. */
export const climbProviders = async <P extends Provider>(
  provider: P,
  isReached: (provider: P) => boolean,
  lookUp: (id: string) => Promise<Found<P>>,
) => followLater(climb(provider, isReached, 'getting config'), lookUp);

const climbToConfigured = <P extends Provider>(provider: P) =>
  climb(provider, ({configuration}) => Boolean(configuration), 'getting config');

const climbToRoot = <P extends Provider>(provider: P) => climb(provider, () => false, 'getting root provider');

/**
 * A climb can end at a root that has no configuration. The error names the provider that the
 * caller started from, not that root.
 */
function configurationOf(found: Provider, start: Provider): HealthcareProviderConfiguration {
  if (!found.configuration) throw new Error(`Failed to get configuration for ${start.id}`);
  return found.configuration;
}

/** The provider's own configuration, or that of its nearest ancestor with one. */
export const getConfiguration = async <P extends Provider>(provider: P, lookUp: (id: string) => Promise<Found<P>>) =>
  configurationOf(await followLater(climbToConfigured(provider), lookUp), provider);

export const getConfigurationSync = <P extends Provider>(provider: P, lookUp: (id: string) => Found<P>) =>
  configurationOf(follow(climbToConfigured(provider), lookUp), provider);

export const getRootProvider = async <P extends Provider>(provider: P, lookUp: (id: string) => Promise<Found<P>>) =>
  followLater(climbToRoot(provider), lookUp);

export const getRootProviderSync = <P extends Provider>(provider: P, providers: readonly P[]) =>
  follow(climbToRoot(provider), id => providers.find(each => each.id === id));
