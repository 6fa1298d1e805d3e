import { changes } from '../net/changes';
import { isAskedQuietly } from '../net/quietly';
import { session } from '../session';

/** Covered pages reload a second after the one in front, and must still share its request. */
const TOGETHER_MS = 2000;

/**
 * For a list that several pages load anew after a change: one request serves all of them. A customer who pulls the page
 * down always gets a new one, and so does whoever asks after a failure.
 */
export const shared = <Arguments extends unknown[]>(ask: (...values: Arguments) => Promise<void>) => {
  let last: { since: string; until: number; answer: Promise<void> } | undefined;
  return (...values: Arguments) => {
    const since = `${session.signInCount()}/${changes.count()}`;
    if (isAskedQuietly() && last?.since === since && Date.now() < last.until) return last.answer;
    const answer = ask(...values);
    last = { since, until: Date.now() + TOGETHER_MS, answer };
    answer.catch(() => {
      last = undefined;
    });
    return answer;
  };
};
