import {t} from '#/core/i18n/t';
import {isSet, sameId, type Id} from '#/core/utils/values';

import type {PriceField, PriceOption, PriceSelection} from './prices';

/** The highest quantity of one option. */
export const MOST = 10_000;

export const entryOf = (selection: readonly PriceSelection[], field: PriceField): PriceSelection | undefined =>
  selection.find(({field_id}) => sameId(field_id, field.id));

export const isChosen = (entry: PriceSelection | undefined, option: PriceOption): boolean =>
  Boolean(entry?.filed_value_id.some((id) => sameId(id, option.id)));

const newEntry = (field: PriceField, {id, label, amount, amount_currency}: PriceOption, count = 1): PriceSelection => ({
  field_id: field.id,
  filed_value_id: [id],
  filed_value_count: count,
  is_required: field.is_required,
  field_name: field.type,
  label,
  amount: {[id]: amount},
  amount_currency,
});

const without = (record: Record<string, string>, id: Id) =>
  Object.fromEntries(Object.entries(record).filter(([key]) => !sameId(key, id)));

/** Ticks an option, or unticks it: a field that had its say keeps its entry, even an empty one. */
const toggled = (held: PriceSelection | undefined, entry: PriceSelection): PriceSelection => {
  if (!held) return entry;
  const [id] = entry.filed_value_id;
  const isOff = held.filed_value_id.some((ticked) => sameId(ticked, id));
  return {
    ...entry,
    filed_value_id: isOff ? held.filed_value_id.filter((ticked) => !sameId(ticked, id)) : [...held.filed_value_id, id],
    amount: isOff ? without(held.amount, id) : {...held.amount, ...entry.amount},
  };
};

/**
 * The selection after a press in a field; without an option the field is left open again. `step` counts a Text field's
 * quantity up or down. What was changed last stands last.
 */
export const withChoice = (
  selection: readonly PriceSelection[],
  field: PriceField,
  option: PriceOption | undefined,
  step: 1 | -1 = 1,
): PriceSelection[] => {
  const others = selection.filter(({field_id}) => !sameId(field_id, field.id));
  if (!option) return others;
  const held = entryOf(selection, field);
  if (field.type === 'CheckBox') return [...others, toggled(held, newEntry(field, option))];
  if (field.type === 'Text') {
    const count = Math.min(Math.max((held?.filed_value_count ?? 0) + step, 0), MOST);
    return [...others, newEntry(field, option, count)];
  }
  return [...others, newEntry(field, option)];
};

/** What the site proposes for the fields that nobody has touched yet, followed by the selection. */
export const withDefaults = (
  fields: readonly PriceField[],
  selection: readonly PriceSelection[],
): readonly PriceSelection[] => {
  const proposed = fields
    .filter((field) => ['Radio', 'CheckBox'].includes(field.type) && !entryOf(selection, field))
    .flatMap((field) =>
      (field.items ?? [])
        .filter(({is_default}) => isSet(is_default))
        .reduce((chosen: PriceSelection[], option) => withChoice(chosen, field, option), []),
    );
  return proposed.length ? [...proposed, ...selection] : selection;
};

/** In whole cents, which a sum of binary fractions is not: "12.5". */
export const totalOf = (selection: readonly PriceSelection[]): string => {
  const sums = selection.map(({amount, filed_value_count, field_name}) => {
    const sum = Object.values(amount).reduce((total, price) => total + (Number(price) || 0), 0);
    return field_name === 'Text' ? sum * filed_value_count : sum;
  });
  return String(Math.round(sums.reduce((total, sum) => total + sum, 0) * 100) / 100);
};

type PriceProblem = {message: string; missing: Id[]};

/** What keeps the selection from being sent, and the required fields that are still open. */
export const findPriceProblem = (
  fields: readonly PriceField[],
  selection: readonly PriceSelection[],
): PriceProblem | undefined => {
  if (!fields.length) return undefined;
  const missing = fields.filter((field) => isSet(field.is_required) && !entryOf(selection, field));
  if (!missing.length && selection.length) return undefined;
  const message =
    missing.length === 1
      ? t('events.register.validation.emptyPrice', {fieldName: missing[0].label})
      : missing.length
        ? t('events.register.validation.emptyRequiredFields')
        : t('events.register.validation.selectOneOfPriceSetFields');
  return {message, missing: missing.map(({id}) => id)};
};
