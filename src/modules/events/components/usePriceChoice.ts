import {useState} from 'react';

import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';

import {findPriceProblem, withChoice, withDefaults} from '../priceSelection';
import type {PriceField, PriceOption, PriceSelection} from '../prices';
import {Selectors} from '../slice';

type PriceChoiceOptions = {
  /** Begin with what the site proposes. */
  hasDefaults?: boolean;
};

/** What somebody chooses of an event's fees in a registration form. Draw it by `PriceSetFields` and `TotalRow`. */
export const usePriceChoice = (eventId: Id, {hasDefaults = false}: PriceChoiceOptions = {}) => {
  const fields = useAppSelector(Selectors.priceFields(eventId));
  const [chosen, setChosen] = useState<readonly PriceSelection[]>([]);
  const complete = (selection: readonly PriceSelection[]) =>
    hasDefaults ? withDefaults(fields, selection) : selection;
  const selection = complete(chosen);

  return {
    fields,
    selection,
    /** What keeps the selection from being sent. */
    problem: findPriceProblem(fields, selection),
    choose: (field: PriceField, option?: PriceOption, step?: 1 | -1) =>
      setChosen((held) => withChoice(complete(held), field, option, step)),
  };
};

export type PriceChoice = ReturnType<typeof usePriceChoice>;
