import type {Reducer, UnknownAction} from 'redux';

import {GlobalActionTypes} from './globalActions';

type ActionCreator = {type: string; (...args: any[]): UnknownAction | {type: string}};

type Transition<State, Action> = (state: State, action: Action) => State;

/** Takes the cases. A large slice hands it from one part to the next. */
export type ReducerBuilder<State> = {
  /** By an action creator, or by the type alone for actions that have none. */
  addCase<Creator extends ActionCreator>(
    creator: Creator,
    transition: Transition<State, ReturnType<Creator>>,
  ): ReducerBuilder<State>;
  addCase(type: string, transition: Transition<State, any>): ReducerBuilder<State>;
};

/**
 * A slice's reducer from a table of cases. Each gives the next state and changes nothing in place: drafts that allow it
 * would walk through thousands of records at every action. When the user changes, a slice begins anew, unless it has a case
 * of its own for that.
 */
export const createPlainReducer = <State>(
  initialState: State,
  addCases: (builder: ReducerBuilder<State>) => unknown,
): Reducer<State> => {
  const transitions = new Map<string, Transition<State, any>>();
  const builder: ReducerBuilder<State> = {
    addCase(creatorOrType: ActionCreator | string, transition: Transition<State, any>) {
      const type = typeof creatorOrType === 'string' ? creatorOrType : creatorOrType.type;
      if (transitions.has(type)) throw new Error(`A slice has two cases for ${type}`);
      transitions.set(type, transition);
      return builder;
    },
  };
  addCases(builder);
  if (!transitions.has(GlobalActionTypes.RESET)) builder.addCase(GlobalActionTypes.RESET, () => initialState);
  return (state = initialState, action) => transitions.get(action.type)?.(state, action) ?? state;
};
