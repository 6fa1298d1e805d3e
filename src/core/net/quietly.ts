let isQuiet = false;

/** Makes the requests that `ask` sends at once tell the customer nothing if they fail: their page shows it. */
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
