export const catchUncaught = (report: (error: unknown) => void) => {
  const next = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    report(error);
    next(error, isFatal);
  });
};
