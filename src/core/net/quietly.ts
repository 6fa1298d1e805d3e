let isQuiet = false;

/** GET requests that `ask` makes before it returns show no toast when they fail: the page shows the failure. */
export const quietly = <Answer>(ask: () => Answer) => {
  const before = isQuiet;
  isQuiet = true;
  try {
    return ask();
  } finally {
    isQuiet = before;
  }
};

export const isAskedQuietly = () => isQuiet;
