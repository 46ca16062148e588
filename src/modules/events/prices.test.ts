import {feeDataOf, priceSetMapOf, type PriceField, type PriceSelection} from './prices';

const chosen = (fields: Partial<PriceSelection>) => ({filed_value_count: 1, ...fields}) as PriceSelection;

test('the selection is converted for the site and for its payment page', () => {
  const fields = [
    {id: '10', type: 'Text', price_set_id: '3'},
    {id: '11', type: 'Radio'},
    {id: '12', type: 'CheckBox'},
  ] as PriceField[];
  const selection = [
    chosen({field_id: '10', filed_value_id: ['21'], filed_value_count: 2}),
    chosen({field_id: '11', filed_value_id: ['30']}),
    chosen({field_id: '12', filed_value_id: ['40', '41']}),
  ];
  expect(priceSetMapOf(fields, selection)).toEqual({
    3: [{10: [{21: '2'}], 11: [{30: ''}], 12: [{40: '1'}, {41: '1'}]}],
  });
  expect(feeDataOf(selection).price_set_selected_values?.[2]).toEqual({
    field_id: '12',
    filed_value_id: ['40', '41'],
    filed_value_count: 1,
  });
  expect(feeDataOf([])).toEqual({});
});
