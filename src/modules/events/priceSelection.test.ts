import type {PriceField, PriceSelection} from './prices';
import {findPriceProblem, stillOffered, totalOf, withDefaults, withPriceChoice} from './priceSelection';

const option = (id: string, amount: string, is_default = '0') => ({
  id,
  label: `Option ${id}`,
  amount,
  amount_currency: `£ ${amount}`,
  is_default,
});
const field = (id: string, type: string, items: PriceField['items'], is_required = '0'): PriceField => ({
  id,
  label: `Field ${id}`,
  type,
  is_required,
  price_set_id: '3',
  items,
});

const tickets = field('10', 'Text', [option('21', '2.50')], '1');
const lunch = field('11', 'Radio', [option('30', '10.00'), option('31', '0', '1')]);
const extras = field('12', 'CheckBox', [option('40', '0.10'), option('41', '0.20'), option('42', '0.30')]);
const seat = field('13', 'Select', [option('50', '7.00'), option('51', '9.00')], '1');

type Press = [PriceField, optionId?: string, step?: 1 | -1];

const choose = (...presses: Press[]) =>
  presses.reduce(
    (selection: PriceSelection[], [of, id, step]) =>
      withPriceChoice(
        selection,
        of,
        of.items?.find((item) => item.id === id),
        step,
      ),
    [],
  );

it.each<[string, Press[], Partial<PriceSelection>[], string]>([
  [
    'multiplies a price by its quantity',
    [
      [tickets, '21'],
      [tickets, '21'],
      [tickets, '21'],
      [lunch, '30'],
    ],
    [{filed_value_count: 3}, {field_id: '11'}],
    '17.5',
  ],
  [
    'keeps a field whose quantity is 0 again',
    [
      [tickets, '21'],
      [tickets, '21', -1],
      [tickets, '21', -1],
    ],
    [{filed_value_count: 0}],
    '0',
  ],
  [
    'unticks an option at the second press, and returns a total without rounding errors',
    [
      [extras, '40'],
      [extras, '41'],
      [extras, '42'],
      [extras, '42'],
      [seat, '50'],
      [extras, '42'],
      [extras, '42'],
    ],
    [{field_id: '13'}, {filed_value_id: ['40', '41']}],
    '7.3',
  ],
  [
    'keeps a field whose options are all unticked again',
    [
      [extras, '40'],
      [extras, '40'],
    ],
    [{filed_value_id: []}],
    '0',
  ],
  [
    'replaces one choice by another, or by none',
    [[seat, '50'], [lunch, '30'], [lunch, '31'], [seat]],
    [{filed_value_id: ['31']}],
    '0',
  ],
])('%s', (_, presses, selection, total) => {
  const chosen = choose(...presses);
  expect(chosen).toMatchObject(selection);
  expect(chosen).toHaveLength(selection.length);
  expect(totalOf([tickets, lunch, extras, seat], chosen)).toBe(total);
});

it("uses the site's current prices, without options that are no longer offered", () => {
  const chosen = choose([tickets, '21'], [tickets, '21'], [lunch, '30'], [seat, '50'], [extras, '40'], [extras, '41']);
  const fields = [
    field('10', 'Text', [option('21', '3.00')]),
    field('13', 'Select', [option('51', '9.00')], '1'),
    field('12', 'CheckBox', [option('41', '0.20')]),
  ];
  const offered = stillOffered(fields, chosen);
  expect(offered).toMatchObject([{field_id: '10'}, {field_id: '12', filed_value_id: ['41']}]);
  expect(totalOf(fields, offered)).toBe('6.2');
  expect(findPriceProblem(fields, offered)?.message).toBe('Field 13 is a required field');
});

it("selects the site's defaults until the user has chosen something", () => {
  expect(withDefaults([tickets, lunch, extras], [])).toMatchObject([{field_id: '11', filed_value_id: ['31']}]);
  const own = choose([lunch, '30']);
  expect(withDefaults([tickets, lunch, extras], own)).toBe(own);
});

it.each<[string, PriceField[], Press[], string | undefined]>([
  ['an event without prices', [], [], undefined],
  ['one required field', [tickets, lunch], [[lunch, '30']], 'Field 10 is a required field'],
  ['two required fields', [tickets, seat], [], 'Please select price(s) in required field(s)'],
  ['no required field', [lunch, extras], [], 'Please select at least one option from price set.'],
  [
    'a quantity of 0',
    [tickets],
    [
      [tickets, '21'],
      [tickets, '21', -1],
    ],
    undefined,
  ],
])('reports what is missing: %s', (_, fields, presses, message) => {
  expect(findPriceProblem(fields, choose(...presses))?.message).toBe(message);
});
