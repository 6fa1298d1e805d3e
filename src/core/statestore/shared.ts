import { changes } from '../net/changes';
import { isAskedQuietly } from '../net/quietly';
import { session } from '../session';

/**
 * For a list that several pages load anew after a change: while a request runs that has begun since then, it serves all
 * of them. A customer who pulls the page down gets a request of his own, since the other may hang.
 */
export const shared = <Arguments extends unknown[]>(ask: (...values: Arguments) => Promise<void>) => {
  let running: { since: string; answer: Promise<void> } | undefined;
  return (...values: Arguments) => {
    const since = `${session.signInCount()}/${changes.count()}`;
    if (isAskedQuietly() && running?.since === since) return running.answer;
    const answer = ask(...values).finally(() => {
      if (running?.answer === answer) running = undefined;
    });
    running = { since, answer };
    return answer;
  };
};
