/**
 * For what several screens ask for and the store keeps once: an answer that comes after a newer one is dropped.
 * The caller's promise still settles with its own request.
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
