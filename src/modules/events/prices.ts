import {sameId, type Id} from '#/core/utils/values';

/** An event's fee fields, in the site's order. A field of another type than these can't be filled in here. */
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
  /** Of one unit, as a decimal number. */
  amount: string;
  /** The same for reading: "£ 12.50". */
  amount_currency: string;
  is_default?: Id;
};

/**
 * What is chosen in one field. The names are spelt as the site expects them. What it costs is told by the fields alone: they
 * may be read anew while the form is open.
 */
export type PriceSelection = {
  field_id: Id;
  /** The chosen options: one, or any number of check boxes. */
  filed_value_id: Id[];
  /** How many of it, in a Text field; 1 in others. */
  filed_value_count: number;
};

export type FeeData = {price_set_selected_values?: readonly PriceSelection[]};

/** {price set: [{field: [{option: quantity}]}]} */
export type PriceSetMap = Record<string, Record<string, Record<string, string>[]>[]>;

/** For a registration without a payment page. Empty when nothing is chosen: then it is a free one. */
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
