import {t} from '#/core/i18n/t';
import {isSet, sameId, type Id} from '#/core/utils/values';

import type {PriceField, PriceOption, PriceSelection} from './prices';

/** The highest quantity of one option. */
export const MOST = 10_000;

export const entryOf = (selection: readonly PriceSelection[], field: PriceField): PriceSelection | undefined =>
  selection.find(({field_id}) => sameId(field_id, field.id));

export const isChosen = (entry: PriceSelection | undefined, option: PriceOption): boolean =>
  Boolean(entry?.filed_value_id.some((id) => sameId(id, option.id)));

/** The chosen options of a field. */
export const chosenOf = (entry: PriceSelection | undefined, {items = []}: PriceField): PriceOption[] =>
  items.filter((option) => isChosen(entry, option));

/** Ticks an option, or unticks it: a field that had its say keeps its entry, even an empty one. */
const toggled = (held: PriceSelection | undefined, option: PriceOption): Id[] => {
  const ids = held?.filed_value_id ?? [];
  return isChosen(held, option) ? ids.filter((id) => !sameId(id, option.id)) : [...ids, option.id];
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
  const count = Math.min(Math.max((held?.filed_value_count ?? 0) + step, 0), MOST);
  const entry: PriceSelection = {
    field_id: field.id,
    filed_value_id: field.type === 'CheckBox' ? toggled(held, option) : [option.id],
    filed_value_count: field.type === 'Text' ? count : 1,
  };
  return [...others, entry];
};

/** Without what the site offers no more. A field whose choice has gone is open again. */
export const stillOffered = (fields: readonly PriceField[], selection: readonly PriceSelection[]): PriceSelection[] =>
  selection.flatMap((entry) => {
    const field = fields.find(({id}) => sameId(id, entry.field_id));
    const ids = entry.filed_value_id.filter((id) => field?.items?.some((option) => sameId(option.id, id)));
    if (!field || (!ids.length && entry.filed_value_id.length)) return [];
    return {...entry, filed_value_id: ids};
  });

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
export const totalOf = (fields: readonly PriceField[], selection: readonly PriceSelection[]): string => {
  const sums = fields.map((field) => {
    const entry = entryOf(selection, field);
    const sum = chosenOf(entry, field).reduce((total, {amount}) => total + (Number(amount) || 0), 0);
    return sum * (entry?.filed_value_count ?? 0);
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
