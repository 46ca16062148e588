import type {Reducer, UnknownAction} from 'redux';

import {GlobalActionTypes} from './globalActions';

type ActionCreator = {type: string; (...args: any[]): UnknownAction | {type: string}};

type Transition<State, Action> = (state: State, action: Action) => State;

/** Collects a reducer's cases. A large slice passes it on from one part to the next. */
export type ReducerBuilder<State> = {
  /** Adds a case for an action creator, or for a type if there is no creator. */
  addCase<Creator extends ActionCreator>(
    creator: Creator,
    transition: Transition<State, ReturnType<Creator>>,
  ): ReducerBuilder<State>;
  addCase(type: string, transition: Transition<State, any>): ReducerBuilder<State>;
};

/**
 * Creates a slice's reducer from a table of cases. Each returns the next state and never mutates the old one; there are
 * no drafts, as they would walk through thousands of records at every action. A reset restores the initial state,
 * unless the slice has its own case for it.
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
