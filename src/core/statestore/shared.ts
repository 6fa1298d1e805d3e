import { changes } from '../net/changes';
import { session } from '../session';

/**
 * For a list that several pages keep up to date: while a request runs that has begun since the newest change, it
 * serves all of them.
 */
export const shared = <Arguments extends unknown[]>(ask: (...values: Arguments) => Promise<void>) => {
  let running: { since: string; answer: Promise<void> } | undefined;
  return (...values: Arguments) => {
    const since = `${session.signInCount()}/${changes.count()}`;
    if (running?.since === since) return running.answer;
    const answer = ask(...values).finally(() => {
      if (running?.answer === answer) running = undefined;
    });
    running = { since, answer };
    return answer;
  };
};
