import {dayOn, type Making} from './context';
import type {Person} from './people';

const TYPES = [
  ['Friend', '15.00'],
  ['Family', '40.00'],
  ['Supporter', '100.00'],
];
const STATUSES = ['New', 'Current', 'Grace', 'Expired', 'Pending', 'Cancelled'];

export function addMemberships(making: Making, users: Person[], people: Person[], organisationId: string): void {
  const {random, tables} = making;
  for (const [name, fee] of TYPES) {
    tables.add('MembershipType', {
      name,
      member_of_contact_id: organisationId,
      minimum_fee: fee,
      duration_unit: 'year',
      duration_interval: '1',
      is_active: '1',
    });
  }
  STATUSES.forEach((name, i) =>
    tables.add('MembershipStatus', {name, label: name, is_active: '1', is_current_member: i < 3 ? '1' : '0'}),
  );
  for (const {row} of [...users, ...people.filter(() => random.chance(0.3))]) {
    const started = random.int(1, 500);
    tables.add('Membership', {
      contact_id: row.id,
      membership_type_id: String(random.int(1, TYPES.length)),
      join_date: dayOn(making, -started - random.int(0, 3) * 365),
      start_date: dayOn(making, -started),
      end_date: dayOn(making, 365 - started),
      status_id: started < 30 ? '1' : started < 365 ? '2' : '4',
      is_test: '0',
    });
  }
}
