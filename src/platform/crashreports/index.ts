import type { Send } from './types';
import { catchUncaught } from './uncaught';

let load: (() => Promise<Send>) | undefined;
let service: Promise<Send | undefined> | undefined;

// After a failed load the next report tries again.
const connected = () => (service ??= load?.().catch(() => (service = undefined)));

const deliver = async (error: unknown, isFatal = false) => {
  try {
    if (error instanceof Error) await (await connected())?.(error, isFatal);
  } catch {
    // A report about a failed report would fail too.
  }
};

/** Reports unexpected errors to the developers. Calls return at once and never throw. */
export const crashReports = {
  /** Before this call reports are dropped. The service is large, so it is loaded by `prepare` or by the first error. */
  start: (loadService: () => Promise<Send>) => {
    load = loadService;
    catchUncaught(deliver);
  },
  prepare: () => void connected(),
  report: (error: unknown) => void deliver(error),
};
