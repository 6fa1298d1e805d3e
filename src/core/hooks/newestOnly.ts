/**
 * For data that several screens request and the store keeps only once. An answer that arrives after the answer to a
 * newer request is dropped. The caller's promise still settles when the caller's own request does.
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
