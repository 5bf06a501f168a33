import type {Records} from './records';
import {seedPeople} from './seed/people';
import {seedAddresses, seedPractices} from './seed/places';
import {seedProviders} from './seed/providers';

/** What the pharmacy knows when it opens. */
export function seed(): Records {
  const people = seedPeople();
  for (const [index, order] of people.flatMap(({orders}) => orders).entries()) order.number = `K-${100_001 + index}`;
  return {
    people,
    practices: seedPractices(),
    providers: seedProviders(),
    addresses: seedAddresses(),
    flags: {},
    signInLinks: new Map(),
    signInCodes: new Map(),
    mails: [],
  };
}
