import {sameId, type Id} from '#/core/utils/values';

/** A fee field of an event. The app can't fill in fields of types other than these. */
export type PriceField = {
  id: Id;
  label: string;
  type: 'Text' | 'Select' | 'Radio' | 'CheckBox' | (string & {});
  is_required?: Id;
  price_set_id: Id;
  items?: PriceOption[];
};

export type PriceOption = {
  id: Id;
  label: string;
  /** Price of one unit, as a decimal number. */
  amount: string;
  /** The price with its currency: "£ 12.50". */
  amount_currency: string;
  is_default?: Id;
};

/** "Student - £ 12.50" */
export const titleOf = ({label, amount_currency}: PriceOption): string => `${label} - ${amount_currency}`;

/**
 * The choice in one field, with names spelt as the site expects them. Prices are only kept in the fields, which may be
 * fetched again while the form is open.
 */
export type PriceSelection = {
  field_id: Id;
  /** Ids of the chosen options: one, or any number for check boxes. */
  filed_value_id: Id[];
  /** The quantity in a Text field; 1 in others. */
  filed_value_count: number;
};

export type FeeData = {price_set_selected_values?: readonly PriceSelection[]};

/** {price set: [{field: [{option: quantity}]}]} */
export type PriceSetMap = Record<string, Record<string, Record<string, string>[]>[]>;

/** For a registration without a payment page. Empty if nothing is chosen, which makes it a free one. */
export const feeDataOf = (selection: readonly PriceSelection[]): FeeData =>
  selection.length ? {price_set_selected_values: selection} : {};

/** For the site's payment page. */
export const priceSetMapOf = (fields: readonly PriceField[], selection: readonly PriceSelection[]): PriceSetMap => {
  const chosen = selection.map(({field_id, filed_value_id, filed_value_count}) => {
    const isRadio = fields.find(({id}) => sameId(id, field_id))?.type === 'Radio';
    const quantity = isRadio ? '' : String(filed_value_count);
    return [field_id, filed_value_id.map((optionId) => ({[optionId]: quantity}))];
  });
  return {[fields[0].price_set_id]: [Object.fromEntries(chosen)]};
};
