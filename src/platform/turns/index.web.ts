import type { InTurn } from './types';

/** On a slow line a turn takes long. */
const PATIENCE_MS = 30_000;

const request = (name: string, work: () => Promise<unknown>) => {
  const patience = new AbortController();
  setTimeout(() => patience.abort(), PATIENCE_MS);
  return navigator.locks.request(name, { signal: patience.signal }, work).catch(() => undefined);
};

// Browsers have locks only on pages that came over https or from this machine.
export const inTurn: InTurn = async (name, work) => {
  if (!('locks' in navigator)) return work();
  let begun: ReturnType<typeof work> | undefined;
  const begin = () => (begun = work());
  await request(name, begin);
  // An iPhone may put a tab to sleep during its turn. The others then take the turn away, one after another, and it
  // finishes when it wakes.
  const takeAway = () => navigator.locks.request(name, { steal: true }, begin);
  if (!begun) await request(`${name}, taken away`, takeAway);
  return begun ?? work();
};
