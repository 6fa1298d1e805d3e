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
  isOutdated: (record: object, now = count) => (askedAt.get(record) ?? now) < now,
};

/** Around a request, in the API object, after which other pages must load anew, also when only its answer was lost. */
export const changing = async <Answer>(request: Promise<HttpResponse<Answer>>) => {
  try {
    const response = await request;
    changes.note();
    changes.date(response.data);
    return response;
  } catch (error) {
    if (mayHaveBeenDone(error)) changes.note();
    throw error;
  }
};
