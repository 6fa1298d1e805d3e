export const catchUncaught = (report: (error: unknown) => void) => {
  addEventListener('error', ({ error }) => report(error));
  addEventListener('unhandledrejection', ({ reason }) => report(reason));
};
