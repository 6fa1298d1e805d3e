import type { getCardFlag, getDepositFlag } from '../statestore/app/actions';
import { store } from '../statestore/store';
import { subscribers } from '../subscribers';
import { mayHaveBeenDone } from './errors';
import type { HttpResponse } from './transport';

/** Tells that the customer's cards or deposits themselves have changed, not just a balance. */
export type Signal = typeof getCardFlag | typeof getDepositFlag;

let count = 0;
const noted = subscribers();
const askedAt = new WeakMap<object, number>();

/**
 * What `count` was when a record was asked for. What isn't an answer itself, such as a copy or a part of one, has no date
 * yet: it gets `now` when it is first looked at, so that later changes outdate it.
 */
const dateOf = (record: object, now: number) => {
  const date = askedAt.get(record) ?? now;
  askedAt.set(record, date);
  return date;
};

/**
 * Counts what the customer has changed at the bank, or may have changed: a payment whose answer was lost counts too.
 * What was read before the newest change isn't shown as current (`useCurrent`, `useStillTrue`).
 */
export const changes = {
  count: () => count,
  note: (signal?: Signal) => {
    count += 1;
    noted.notify();
    if (signal) store.dispatch(signal());
  },
  subscribe: noted.subscribe,
  /** Remembers what `count` was when a record was asked for. The HTTP client does so with every answer. */
  date: (record: unknown, asked = count) => {
    if (typeof record === 'object' && record !== null) askedAt.set(record, asked);
  },
  isOutdated: (record: object, now = count) => dateOf(record, now) < now,
  /**
   * Copies a record and adds what the bank has just accepted. Call it when `changing` has resolved: that change doesn't
   * outdate the copy, but an earlier one still does.
   */
  amended: <Value extends object>(record: Value, fields: Partial<Value>): Value => {
    const copy = { ...record, ...fields };
    const beforeThisChange = count - 1;
    const date = dateOf(record, beforeThisChange);
    askedAt.set(copy, date < beforeThisChange ? date : count);
    return copy;
  },
};

/** For a request after which other pages needn't load again, unless its answer was lost: `.catch(noteDoubt)`. */
export const noteDoubt = (error: unknown, signal?: Signal): never => {
  if (mayHaveBeenDone(error)) changes.note(signal);
  throw error;
};

/**
 * For a request after which other pages must load again, whether its answer arrives or is lost. API objects wrap it in
 * this.
 */
export const changing = async <Answer>(request: Promise<HttpResponse<Answer>>, signal?: Signal) => {
  const response = await request.catch((error: unknown) => noteDoubt(error, signal));
  changes.note(signal);
  changes.date(response.data);
  return response;
};
