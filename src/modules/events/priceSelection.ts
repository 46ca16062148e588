import {t} from '#/core/i18n/t';
import {isSet, sameId, type Id} from '#/core/utils/values';

import type {PriceField, PriceOption, PriceSelection} from './prices';

/** The highest quantity of one option. */
export const MAX_QUANTITY = 10_000;

export const entryOf = (selection: readonly PriceSelection[], field: PriceField): PriceSelection | undefined =>
  selection.find(({field_id}) => sameId(field_id, field.id));

export const isChosen = (entry: PriceSelection | undefined, option: PriceOption): boolean =>
  Boolean(entry?.filed_value_id.some((id) => sameId(id, option.id)));

/** The chosen options of a field. */
export const chosenOf = (entry: PriceSelection | undefined, {items = []}: PriceField): PriceOption[] =>
  items.filter((option) => isChosen(entry, option));

/** Ticks or unticks an option. A field that was changed keeps its entry, even with no option left. */
const toggled = (entry: PriceSelection | undefined, option: PriceOption): Id[] => {
  const ids = entry?.filed_value_id ?? [];
  return isChosen(entry, option) ? ids.filter((id) => !sameId(id, option.id)) : [...ids, option.id];
};

/**
 * Returns the selection after a press in a field. Without an `option` the field's entry is removed. `step` changes the
 * quantity of a Text field. The entry changed last comes last.
 */
export const withPriceChoice = (
  selection: readonly PriceSelection[],
  field: PriceField,
  option: PriceOption | undefined,
  step: 1 | -1 = 1,
): PriceSelection[] => {
  const others = selection.filter(({field_id}) => !sameId(field_id, field.id));
  if (!option) return others;
  const before = entryOf(selection, field);
  const count = Math.min(Math.max((before?.filed_value_count ?? 0) + step, 0), MAX_QUANTITY);
  const entry: PriceSelection = {
    field_id: field.id,
    filed_value_id: field.type === 'CheckBox' ? toggled(before, option) : [option.id],
    filed_value_count: field.type === 'Text' ? count : 1,
  };
  return [...others, entry];
};

/** Drops options that the site no longer offers. A field that loses all its options counts as not filled in. */
export const stillOffered = (fields: readonly PriceField[], selection: readonly PriceSelection[]): PriceSelection[] =>
  selection.flatMap((entry) => {
    const field = fields.find(({id}) => sameId(id, entry.field_id));
    const ids = entry.filed_value_id.filter((id) => field?.items?.some((option) => sameId(option.id, id)));
    if (!field || (!ids.length && entry.filed_value_id.length)) return [];
    return {...entry, filed_value_id: ids};
  });

/** Returns the site's defaults for untouched fields, followed by the selection. */
export const withDefaults = (
  fields: readonly PriceField[],
  selection: readonly PriceSelection[],
): readonly PriceSelection[] => {
  const proposed = fields
    .filter((field) => ['Radio', 'CheckBox'].includes(field.type) && !entryOf(selection, field))
    .flatMap((field) =>
      (field.items ?? [])
        .filter(({is_default}) => isSet(is_default))
        .reduce((chosen: PriceSelection[], option) => withPriceChoice(chosen, field, option), []),
    );
  return proposed.length ? [...proposed, ...selection] : selection;
};

/** Returns a decimal number such as "12.5", rounded to cents to remove floating-point errors. */
export const totalOf = (fields: readonly PriceField[], selection: readonly PriceSelection[]): string => {
  const sums = fields.map((field) => {
    const entry = entryOf(selection, field);
    const sum = chosenOf(entry, field).reduce((total, {amount}) => total + (Number(amount) || 0), 0);
    return sum * (entry?.filed_value_count ?? 0);
  });
  return String(Math.round(sums.reduce((total, sum) => total + sum, 0) * 100) / 100);
};

type PriceProblem = {message: string; missing: Id[]};

/** Returns why the selection can't be sent, and the required fields that are still empty. */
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
