import { session } from '@/core/session';

/** Nobody can see a control and press it on purpose within this time. */
export const GLANCE_MS = 400;

let changedAt = -Infinity;
const listeners = new Set<() => void>();

/**
 * Tells when the customer gets something else before their eyes: a page, sheet or dialog that has opened, or the one
 * beneath it that is in sight again.
 */
export const front = {
  change: () => {
    changedAt = performance.now();
    listeners.forEach((listener) => listener());
  },
  /** Whether less than `ms` have passed since the newest change, or since `mountedAt` if that was later. */
  isNew: (ms: number, mountedAt = changedAt) => performance.now() - Math.max(changedAt, mountedAt) < ms,
  subscribe: (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};

// The lock has given way to what lay beneath it.
session.onOpened(front.change);
