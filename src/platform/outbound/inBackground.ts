/** Runs work whose result nobody waits for, and ignores its errors. */
export const inBackground = (work: () => unknown) => {
  try {
    void Promise.resolve(work()).catch(() => undefined);
  } catch {
    // Errors that are thrown at once are ignored too.
  }
};
