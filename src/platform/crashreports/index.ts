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

/** Errors that nobody expected, for those who mend them. Nobody waits for it, and it never fails. */
export const crashReports = {
  /** Before this reports are dropped. The service is large: it is loaded by `prepare`, or by an earlier error. */
  start: (loadService: () => Promise<Send>) => {
    load = loadService;
    catchUncaught(deliver);
  },
  prepare: () => void connected(),
  report: (error: unknown) => void deliver(error),
};
