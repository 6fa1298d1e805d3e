/**
 * For what several screens ask for and the store keeps once: an answer that comes after a newer one is dropped.
 * Whoever asked still learns whether the bank has answered.
 */
export const newestOnly = () => {
  let asked = 0;
  let taken = 0;
  return async <Answer>(ask: () => Promise<Answer>, take: (answer: Answer) => void) => {
    const call = ++asked;
    const answer = await ask();
    if (call < taken) return;
    taken = call;
    take(answer);
  };
};
