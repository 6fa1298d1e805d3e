import { mayHaveBeenDone } from './errors';
import type { HttpResponse } from './transport';

let count = 0;
const listeners = new Set<() => void>();
const askedAt = new WeakMap<object, number>();

/**
 * Counts what the customer has changed at the bank, or may have changed: a payment whose answer was lost counts too.
 * What was read before the newest change isn't shown as current (`useCurrent`, `useStillTrue`).
 */
export const changes = {
  count: () => count,
  note: () => {
    count += 1;
    listeners.forEach((listener) => listener());
  },
  subscribe: (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  /** Remembers what `count` was when a record was asked for. The HTTP client does so with every answer. */
  date: (record: unknown, asked = count) => {
    if (typeof record === 'object' && record !== null) askedAt.set(record, asked);
  },
  /** A record that is no answer itself, such as a changed copy, counts as loaded when this is first called for it. */
  isOutdated: (record: object, now = count) => {
    if (!askedAt.has(record)) changes.date(record, now);
    return (askedAt.get(record) ?? now) < now;
  },
  /**
   * Copies a record and adds what the bank has just accepted. Call it when `changing` has resolved: that change doesn't
   * outdate the copy, but an earlier one still does.
   */
  amended: <Value extends object>(record: Value, fields: Partial<Value>): Value => {
    const copy = { ...record, ...fields };
    changes.date(copy, changes.isOutdated(record, count - 1) ? askedAt.get(record) : count);
    return copy;
  },
};

/** For a request after which other pages needn't load again, unless its answer was lost: `.catch(noteDoubt)`. */
export const noteDoubt = (error: unknown): never => {
  if (mayHaveBeenDone(error)) changes.note();
  throw error;
};

/**
 * For a request after which other pages must load again, whether its answer arrives or is lost. API objects wrap it in
 * this.
 */
export const changing = async <Answer>(request: Promise<HttpResponse<Answer>>) => {
  const response = await request.catch(noteDoubt);
  changes.note();
  changes.date(response.data);
  return response;
};
