/*
 * Adds membership types and statuses, then gives fixed memberships to users and random ones to a
 * share of the other contacts. Statuses follow from the age of a membership unless the caller
 * overrides them. Households must already have their relationships, because a household's
 * membership is passed on to people found through them.
 */
import type {Row} from '../db/tables';
import {dayOn, type Making} from './context';
import {Random} from './random';

/**
 * Memberships refer to a type by its position, counted from 1, so new types belong at the end.
 */
const TYPES = [
  ['Friend', '15.00'],
  ['Family', '40.00'],
  ['Supporter', '100.00'],
  ['Honorary', '0.00'],
];
const STATUSES = ['New', 'Current', 'Grace', 'Expired', 'Pending', 'Cancelled'];
/**
 * Ids by position, from '1' for New to '6' for Cancelled.
 */
const [NEW, CURRENT, GRACE, EXPIRED, PENDING, CANCELLED] = STATUSES.map((_, i) => String(i + 1));

/** Returns the status of a one-year membership that began this many days ago. A few are cancelled. */
const statusAfter = (days: number, random: Random): string => {
  // Comes before the draw, so a membership that hasn't begun is never cancelled.
  if (days < 0) return PENDING;
  if (random.chance(0.05)) return CANCELLED;
  if (days < 30) return NEW;
  if (days < 365) return CURRENT;
  // Grace covers days 365 to 394; day 395 is Expired.
  return days < 395 ? GRACE : EXPIRED;
};

export function addMemberships(making: Making, users: Row[], others: Row[], organisationId: string): void {
  const {tables} = making;
  // A separate generator, so that changes to memberships don't affect the other data.
  const random = new Random(1_848);
  for (const [name, fee] of TYPES) {
    tables.add('MembershipType', {
      name,
      member_of_contact_id: organisationId,
      minimum_fee: fee,
      duration_unit: fee === '0.00' ? 'lifetime' : 'year',
      duration_interval: '1',
      is_active: '1',
    });
  }
  STATUSES.forEach((name, i) =>
    tables.add('MembershipStatus', {name, label: name, is_active: '1', is_current_member: i < 3 ? '1' : '0'}),
  );

  // The given columns come last and win, even when undefined. The end date is the 365th day,
  // counting the first: a start 400 days ago ends 36 days ago.
  const add = (member: Row, type: number, daysAgo: number, columns: Record<string, string | undefined> = {}) =>
    tables.add('Membership', {
      contact_id: member.id,
      membership_type_id: String(type),
      join_date: dayOn(making, -daysAgo - (random.chance(0.4) ? 365 * random.int(1, 5) : 0)),
      start_date: dayOn(making, -daysAgo),
      end_date: dayOn(making, 364 - daysAgo),
      status_id: statusAfter(daysAgo, random),
      is_test: '0',
      ...columns,
    });

  // Each user has a current, an expired and a lifetime membership.
  users.forEach((user, i) => {
    // The age stays under a year for the first 15 users: 200 + 11 * 14 = 354.
    add(user, 1, 200 + 11 * i, {status_id: CURRENT});
    add(user, 2, 500 + 23 * i, {status_id: EXPIRED});
    add(user, 4, 900 + 170 * i, {status_id: CURRENT, end_date: undefined});
  });
  const shareOf = (member: Row) => (member.contact_type === 'Individual' ? 0.3 : 0.6);
  for (const member of others.filter((row) => random.chance(shareOf(row)))) {
    const daysAgo = random.int(-10, 900);
    const {status_id, end_date} = add(member, random.int(1, 3), daysAgo);
    if (member.contact_type !== 'Household') continue;
    // A household's membership also counts for the people who live there.
    for (const {contact_id_a: person} of tables.where('Relationship', 'contact_id_b', member.id).slice(0, 2)) {
      // Status and end date are copied, since a new draw could cancel one membership and not the
      // other.
      add(tables.find('Contact', person)!, 2, daysAgo, {
        status_id: status_id as string,
        end_date: end_date as string,
        by_relationship_contact_id: member.id,
        by_relationship_label: 'Household Member of',
      });
    }
  }
}
