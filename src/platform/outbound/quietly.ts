/** For what nobody waits for: no failure of it may reach a screen. */
export const quietly = (work: () => unknown) => {
  try {
    void Promise.resolve(work()).catch(() => undefined);
  } catch {
    // See above.
  }
};
