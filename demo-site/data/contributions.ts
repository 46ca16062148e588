import type {Row} from '../db/tables';
import {timeOn, type Making} from './context';
import {Random} from './random';

const TYPES = ['Donation', 'Member Dues', 'Campaign Contribution', 'Event Fee'];
const OTHER_STATUSES = ['2', '3', '4', '5'];
const YEARS = 4;

/** Returns a typical amount, such as 5, 20 or 250, and occasionally one with pence. */
const amountBy = (random: Random): string => {
  const whole = random.pick([5, 10, 10, 15, 20, 25, 30, 50, 50, 75, 100, 150, 250, 1200]);
  return (whole + (random.chance(0.1) ? 0.5 : 0)).toFixed(2);
};

/** Adds contributions over several years: many by users, a few by most others. Every fifth contact pays in euros. */
export function addContributions(making: Making, users: Row[], others: Row[]): void {
  const {tables} = making;
  // A separate generator, so that changes to contributions don't affect the other data.
  const random = new Random(1_912);
  for (const name of TYPES) tables.add('FinancialType', {name, is_active: '1'});

  const add = (giver: Row, currency: string, daysAgo: number) => {
    const hour = random.int(8, 21);
    tables.add('Contribution', {
      contact_id: giver.id,
      financial_type_id: String(random.chance(0.6) ? 1 : random.int(1, TYPES.length)),
      contribution_status_id: random.chance(0.85) ? '1' : random.pick(OTHER_STATUSES),
      payment_instrument_id: String(random.int(1, 5)),
      // Contributions entered from a list have a date, but no time.
      receive_date: timeOn(making, -daysAgo, random.chance(0.2) ? 0 : hour, random.pick([0, 15, 40])),
      total_amount: amountBy(random),
      currency,
      is_test: '0',
    });
  };
  const givers = [...users.map((row) => ({row, times: 24})), ...others.map((row) => ({row, times: random.int(0, 6)}))];
  givers.forEach(({row, times}, i) => {
    const currency = i % 5 === 4 ? 'EUR' : 'GBP';
    for (let n = 0; n < times; n++) add(row, currency, random.int(0, YEARS * 365));
  });
}
