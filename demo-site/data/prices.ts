/*
 * Copies one fixed price list into the tables for an event: each field becomes a PriceField row,
 * and each of its options a PriceOption row that points back to it. Flags are stored as the text
 * '1' or '0'.
 */
import type {Tables} from '../db/tables';

type Option = [label: string, amount: string, isDefault?: boolean];
interface Field {
  label: string;
  type: 'Text' | 'Select' | 'Radio' | 'CheckBox';
  isRequired?: boolean;
  options: Option[];
}

const FIELDS: Field[] = [
  {
    label: 'Ticket',
    type: 'Radio',
    isRequired: true,
    options: [
      ['Both days', '40.00', true],
      ['One day', '25.00'],
      ['Student', '12.50'],
    ],
  },
  {label: 'Lunch', type: 'Text', options: [['Lunch', '6.50']]},
  {
    label: 'Evening',
    type: 'CheckBox',
    options: [
      ['Boat trip', '14.00'],
      ['Concert', '9.90'],
    ],
  },
  {
    label: 'Donation',
    type: 'Select',
    options: [
      ['Small', '5.00'],
      ['Large', '20.00'],
    ],
  },
];

/** Adds the prices that can be selected when registering for an event. */
export function addPrices(tables: Tables, eventId: string): void {
  for (const {label, type, isRequired, options} of FIELDS) {
    // The event's id doubles as the price set's id, so each event gets its own copy. The field is
    // added first because its options need field.id.
    const field = tables.add('PriceField', {
      event_id: eventId,
      label,
      type,
      is_required: isRequired ? '1' : '0',
      price_set_id: eventId,
    });
    for (const [name, amount, isDefault] of options) {
      tables.add('PriceOption', {
        price_field_id: field.id,
        label: name,
        amount,
        amount_currency: `£ ${amount}`,
        is_default: isDefault ? '1' : '0',
      });
    }
  }
}
