import {siteHost} from '#/core/utils/siteHost';
import {sameId, type Id} from '#/core/utils/values';

import type {PublicRegistration} from './types';

/**
 * The registrations that visitors have made on this phone, by event id. If events of two sites have the same id, the
 * second one's key also has the site's address: "5 https://example.org".
 */
export type PublicRegistrations = Record<string, PublicRegistration>;

const eventIdOf = (key: string) => key.split(' ')[0];
const isSameSite = (a: string, b: string) => siteHost(a) === siteHost(b);

/** The entries of one site, each with its event id. */
const entriesAt = (domain: string, all: PublicRegistrations) =>
  Object.entries(all)
    .filter(([, registration]) => isSameSite(registration.domain, domain))
    .map(([key, registration]) => [eventIdOf(key), registration] as const);

export const registrationsAt = (domain: string, all: PublicRegistrations) =>
  entriesAt(domain, all).filter(([, {isPaying}]) => !isPaying);

export const paymentsAt = (domain: string, all: PublicRegistrations) =>
  entriesAt(domain, all).filter(([, {isPaying}]) => isPaying);

/** A registration, or a payment that may lead to one. */
export const entryAt = (domain: string, eventId: Id, all: PublicRegistrations) =>
  entriesAt(domain, all).find(([id]) => sameId(id, eventId))?.[1];

export const registrationFor = (eventId: Id, domain: string, all: PublicRegistrations) => {
  const entry = entryAt(domain, eventId, all);
  return entry?.isPaying ? undefined : entry;
};

/** Returns the entry to store for a registration. It replaces an earlier one for the same event at the same site. */
export const entryFor = (
  eventId: Id,
  registration: PublicRegistration,
  all: PublicRegistrations,
): PublicRegistrations => {
  const own = Object.keys(all).find(
    (key) => sameId(eventIdOf(key), eventId) && isSameSite(all[key].domain, registration.domain),
  );
  return {[own ?? (all[eventId] ? `${eventId} ${registration.domain}` : eventId)]: registration};
};
