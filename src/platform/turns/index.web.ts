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
  try {
    return await navigator.locks.request(name, { signal: patience.signal }, begin);
  } catch {
    // An iPhone may put a tab to sleep during its turn. The others then take the turn away, one after another, and it
    // finishes when it wakes.
    const takeAway = () => navigator.locks.request(name, { steal: true }, begin);
    if (!begun && patience.signal.aborted) await inTurn(`${name}, taken away`, takeAway).catch(() => undefined);
    return await (begun ?? begin());
  }
};
