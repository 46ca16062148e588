import type {Reducer, UnknownAction} from '@reduxjs/toolkit';

type ActionCreator = {type: string; (...args: any[]): UnknownAction | {type: string}};

type Transition<State, Action> = (state: State, action: Action) => State;

type Builder<State> = {
  /** By an action creator, or by the type alone for actions that have none. */
  addCase<Creator extends ActionCreator>(
    creator: Creator,
    transition: Transition<State, ReturnType<Creator>>,
  ): Builder<State>;
  addCase(type: string, transition: Transition<State, any>): Builder<State>;
};

/**
 * Like `createReducer` of the toolkit, but without drafts: each case gives the next state and changes nothing in place.
 * For slices that hold thousands of records, where a draft would walk through all of them at every action.
 */
export const createPlainReducer = <State>(
  initialState: State,
  addCases: (builder: Builder<State>) => unknown,
): Reducer<State> => {
  const transitions = new Map<string, Transition<State, any>>();
  const builder: Builder<State> = {
    addCase(creatorOrType: ActionCreator | string, transition: Transition<State, any>) {
      transitions.set(typeof creatorOrType === 'string' ? creatorOrType : creatorOrType.type, transition);
      return builder;
    },
  };
  addCases(builder);
  return (state = initialState, action) => transitions.get(action.type)?.(state, action) ?? state;
};
