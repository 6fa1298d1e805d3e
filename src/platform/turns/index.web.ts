import type { InTurn } from './types';

/** Longer than any request takes. */
const LONGEST_MS = 65_000;

// Browsers have locks only on pages that came over https or from this machine.
export const inTurn: InTurn = async (name, work) => {
  if (!('locks' in navigator)) return work();
  let begun: ReturnType<typeof work> | undefined;
  const begin = () => (begun = work());
  const patience = new AbortController();
  setTimeout(() => patience.abort(), LONGEST_MS);
  // An iPhone may put a tab to sleep during its turn. The others then take the turn away, one after another, and it
  // finishes when it wakes.
  const takeAway = () => navigator.locks.request(name, { steal: true }, begin);
  return navigator.locks
    .request(name, { signal: patience.signal }, begin)
    .catch(() => begun ?? navigator.locks.request(`${name}, taken away`, takeAway))
    .catch(() => begun ?? work());
};
