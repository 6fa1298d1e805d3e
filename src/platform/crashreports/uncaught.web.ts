/**
 * Passes the page's uncaught errors and unhandled rejections to `report`, without the flag for
 * fatal ones.
 */
export const catchUncaught = (report: (error: unknown, isFatal?: boolean) => Promise<void>) => {
  addEventListener('error', ({ error }) => void report(error));
  addEventListener('unhandledrejection', ({ reason }) => void report(reason));
};
