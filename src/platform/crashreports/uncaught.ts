const LONGEST_WAIT_MS = 2000;

/** The engine of phones. Only it knows which rejected promises nobody has handled. */
interface Hermes {
  enablePromiseRejectionTracker?: (options: {
    allRejections: true;
    onUnhandled: (id: number, reason: unknown) => void;
  }) => void;
}

export const catchUncaught = (report: (error: unknown, isFatal?: boolean) => Promise<void>) => {
  const next = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    const reported = report(error, isFatal);
    if (!isFatal) return next(error, isFatal);
    // The next handler ends the app, so the report is sent or stored first.
    const waited = new Promise<void>((done) => setTimeout(done, LONGEST_WAIT_MS));
    void Promise.race([reported, waited]).then(() => next(error, isFatal));
  });

  const { HermesInternal } = globalThis as { HermesInternal?: Hermes };
  HermesInternal?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, reason) => void report(reason),
  });
};
