let isQuiet = false;

/**
 * For GET requests whose failure the page shows itself: they show no toast. That holds only until `ask` returns, and an
 * async function returns at its first `await`. If it makes a second request after that, wrap that one too.
 */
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
