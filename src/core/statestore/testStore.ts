import { newStore, type RootState } from './newStore';

type Values = { [Slice in keyof RootState]?: Partial<RootState[Slice]> };

/** For tests: a store in its initial state, except for the given values. */
export const testStore = (values: Values = {}) => {
  const start = newStore().getState();
  const slices = Object.keys(values) as (keyof RootState)[];
  return newStore(Object.fromEntries(slices.map((slice) => [slice, { ...start[slice], ...values[slice] }])));
};
