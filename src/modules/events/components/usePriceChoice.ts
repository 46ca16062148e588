import {useState} from 'react';

import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';

import {findPriceProblem, withChoice, withDefaults} from '../priceSelection';
import {priceFieldsOf, type PriceField, type PriceOption, type PriceSelection} from '../prices';

type PriceChoiceOptions = {
  /** Begin with what the site proposes. */
  hasDefaults?: boolean;
};

/** What somebody chooses of an event's fees in a registration form. Draw it by `PriceSetFields` and `TotalRow`. */
export const usePriceChoice = (eventId: Id, {hasDefaults = false}: PriceChoiceOptions = {}) => {
  const fields = priceFieldsOf(useAppSelector(({events}) => events.priceSetsByEventId[eventId]));
  const [chosen, setChosen] = useState<readonly PriceSelection[]>([]);
  const [missing, setMissing] = useState<Id[]>([]);
  const complete = (selection: readonly PriceSelection[]) =>
    hasDefaults ? withDefaults(fields, selection) : selection;
  const selection = complete(chosen);

  return {
    fields,
    selection,
    /** Required fields that were open when the form was to be sent. */
    missing,
    choose: (field: PriceField, option?: PriceOption, step?: 1 | -1) =>
      setChosen((held) => withChoice(complete(held), field, option, step)),
    /** Marks what is missing and gives the message about it. */
    check: (): string | undefined => {
      const problem = findPriceProblem(fields, selection);
      setMissing(problem?.missing ?? []);
      return problem?.message;
    },
  };
};

export type PriceChoice = ReturnType<typeof usePriceChoice>;
