import type { GestureResponderEvent } from 'react-native';
import { session } from './session';

/** An impatient finger taps again within this distance. */
const FINGER = 48;
/** Nobody can see a control and press it on purpose within this time. */
const GLANCE_MS = 400;
/** Enough to read what has come to the place of the last touch. */
const READING_MS = 1200;
/** By then, also on a slow phone, what a touch has pressed has begun. What begins later wasn't pressed, or by a key. */
const HANDLED_MS = 5000;

/** `sinceChange` is endless if the touch can't be a second tap. */
let newest = { x: 0, y: 0, at: -Infinity, sinceChange: Infinity };
let beforeChange = newest;
let changedAt = -Infinity;

const isWithin = (ms: number) => newest.sinceChange < ms && performance.now() - newest.at < HANDLED_MS;

/**
 * Recognises an impatient second tap. It was meant for what was there before, but presses whatever has come to the same
 * place since, perhaps a button that pays. Whoever presses elsewhere has seen what is there now.
 */
export const haste = {
  /** For the `onStartShouldSetResponderCapture` of the view that contains everything. */
  touch: ({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent) => {
    const at = performance.now();
    if (Math.hypot(x - beforeChange.x, y - beforeChange.y) > FINGER) changedAt = -Infinity;
    newest = { x, y, at, sinceChange: at - changedAt };
    return false;
  },
  /** The customer gets something else before their eyes: a page, sheet or dialog, or the one beneath it again. */
  change: () => {
    beforeChange = newest;
    changedAt = performance.now();
  },
  /** Asked before something is ordered, filed or deleted. To turn a page by a second tap harms nobody. */
  isHasty: () => isWithin(READING_MS),
  /** Asked by every control. */
  isBlind: () => isWithin(GLANCE_MS),
};

// The lock has given way to what lay beneath it.
session.onOpened(haste.change);
