import type { Reducer } from 'redux';
import { CLEAR_CUSTOMER } from './actionTypes';
import type { RootAction } from './newStore';

type PayloadOf<Type> = Extract<RootAction, { type: Type }> extends { payload: infer Payload } ? Payload : undefined;

/** For each action the field that takes its payload, or a function that returns the fields that it changes. */
type Changes<State> = {
  [Type in RootAction['type']]?:
    | { [Field in keyof State]-?: PayloadOf<Type> extends State[Field] ? Field : never }[keyof State]
    | ((payload: PayloadOf<Type>, state: State) => Partial<State>);
};
type AnyChange<State> = keyof State | ((payload: unknown, state: State) => Partial<State>) | undefined;

/** Makes the reducer of a slice. When the customer changes, every field but the `kept` ones starts anew. */
export const newReducer =
  <State extends object>(
    initial: State,
    changes: Changes<State>,
    kept: readonly (keyof State)[] = [],
  ): Reducer<State, RootAction> =>
  (state = initial, action) => {
    if (action.type === CLEAR_CUSTOMER)
      return { ...initial, ...Object.fromEntries(kept.map((field) => [field, state[field]])) };
    const change = changes[action.type] as AnyChange<State>;
    if (!change) return state;
    const payload = 'payload' in action ? action.payload : undefined;
    return { ...state, ...(typeof change === 'function' ? change(payload, state) : { [change]: payload }) };
  };
