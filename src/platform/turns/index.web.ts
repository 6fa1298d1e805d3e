import type { InTurn } from './types';

// Browsers have locks only on pages that came over https or from this machine.
export const inTurn: InTurn = async (name, work) =>
  'locks' in navigator ? await navigator.locks.request(name, work) : work();
