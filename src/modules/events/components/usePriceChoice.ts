import {useState} from 'react';

import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {useChoices} from '#/ui-kit/status/useChoices';

import {Actions} from '../actions';
import type {PriceField, PriceOption, PriceSelection} from '../prices';
import {findPriceProblem, stillOffered, withDefaults, withPriceChoice} from '../priceSelection';
import {Selectors} from '../slice';

type PriceChoiceOptions = {
  /** Start with the site's defaults. */
  hasDefaults?: boolean;
};

const UNKNOWN: PriceField[] = [];

/**
 * The fees selected in a registration form, which `PriceSetFields` and `TotalRow` show. The prices are fetched when the
 * form opens.
 */
export const usePriceChoice = (eventId: Id, {hasDefaults = false}: PriceChoiceOptions = {}) => {
  const stored = useAppSelector(Selectors.priceFields(eventId));
  const request = useChoices(Actions.fetchPriceSetsByEventId(eventId));
  const fields = stored ?? UNKNOWN;
  const [chosen, setChosen] = useState<readonly PriceSelection[]>([]);
  const complete = (selection: readonly PriceSelection[]) => {
    const offered = stillOffered(fields, selection);
    return hasDefaults ? withDefaults(fields, offered) : offered;
  };
  const selection = complete(chosen);

  return {
    fields,
    selection,
    request,
    /** Whether the current prices are known. Without them an event would seem free, or cost what it used to. */
    areKnown: stored !== undefined && !request.isFetching && !request.hasFailed,
    /** Why the selection can't be sent. */
    problem: findPriceProblem(fields, selection),
    choose: (field: PriceField, option?: PriceOption, step?: 1 | -1) =>
      setChosen((current) => withPriceChoice(complete(current), field, option, step)),
  };
};

export type PriceChoice = ReturnType<typeof usePriceChoice>;
