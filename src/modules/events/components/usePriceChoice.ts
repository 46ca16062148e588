import {useState} from 'react';

import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {useChoices} from '#/ui-kit/useChoices';

import {Actions} from '../actions';
import {findPriceProblem, stillOffered, withChoice, withDefaults} from '../priceSelection';
import type {PriceField, PriceOption, PriceSelection} from '../prices';
import {Selectors} from '../slice';

type PriceChoiceOptions = {
  /** Begin with what the site proposes. */
  hasDefaults?: boolean;
};

const UNKNOWN: PriceField[] = [];

/**
 * What somebody chooses of an event's fees in a registration form. Draw it by `PriceSetFields` and `TotalRow`. The prices are
 * read when the form opens.
 */
export const usePriceChoice = (eventId: Id, {hasDefaults = false}: PriceChoiceOptions = {}) => {
  const told = useAppSelector(Selectors.priceFields(eventId));
  const reading = useChoices(Actions.fetchPriceSetsByEventId(eventId));
  const fields = told ?? UNKNOWN;
  const [chosen, setChosen] = useState<readonly PriceSelection[]>([]);
  const complete = (selection: readonly PriceSelection[]) => {
    const offered = stillOffered(fields, selection);
    return hasDefaults ? withDefaults(fields, offered) : offered;
  };
  const selection = complete(chosen);

  return {
    fields,
    selection,
    reading,
    /** Without them an event looks as if it cost nothing, and old ones may have risen: nobody must register by those. */
    areKnown: told !== undefined && !reading.isReading && !reading.hasFailed,
    /** What keeps the selection from being sent. */
    problem: findPriceProblem(fields, selection),
    choose: (field: PriceField, option?: PriceOption, step?: 1 | -1) =>
      setChosen((held) => withChoice(complete(held), field, option, step)),
  };
};

export type PriceChoice = ReturnType<typeof usePriceChoice>;
