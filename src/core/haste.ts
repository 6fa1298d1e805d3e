import type { GestureResponderEvent } from 'react-native';
import { session } from './session';

/** An impatient finger taps again within this distance and time. */
const FINGER = 48;
const IMPATIENCE_MS = 1250;
/** Nobody can see a control and press it on purpose within this time. */
const GLANCE_MS = 400;
/** By then, also on a slow phone, what a touch has pressed has begun. What begins later wasn't pressed, or by a key. */
const HANDLED_MS = 5000;

const NOWHERE = { x: 0, y: 0, timestamp: -Infinity };

/** `timestamp` is when the finger touched, `at` when the app heard of it: on a busy phone that is later. */
let newest = { ...NOWHERE, at: -Infinity, sinceFirst: Infinity, sinceChange: Infinity };
/** The last touch before the newest change, unless the customer has touched elsewhere since. */
let first = NOWHERE;
let changedAt = -Infinity;

const isHandled = () => performance.now() - newest.at > HANDLED_MS;
const isBlind = () => newest.sinceChange < GLANCE_MS && !isHandled();

/**
 * Recognises an impatient second tap. It was meant for what was there before, but presses whatever has come to the same
 * place since, perhaps a button that pays. Whoever presses elsewhere has seen what is there now.
 */
export const haste = {
  /** For the `onStartShouldSetResponderCapture` of the view that contains everything. */
  touch: ({ nativeEvent: { pageX: x, pageY: y, timestamp } }: GestureResponderEvent) => {
    const at = performance.now();
    if (Math.hypot(x - first.x, y - first.y) > FINGER) [first, changedAt] = [NOWHERE, -Infinity];
    newest = { x, y, timestamp, at, sinceFirst: timestamp - first.timestamp, sinceChange: at - changedAt };
    // Only tabs and the back arrow take this tap, so a third one is as impatient as the second.
    if (newest.sinceChange < GLANCE_MS) first = newest;
    return false;
  },
  /** The customer gets something else before their eyes: a page, sheet or dialog, or the one beneath it again. */
  change: () => {
    first = newest;
    changedAt = performance.now();
  },
  /** Asked by controls that are `final`. To turn a page by a second tap harms nobody. */
  isHasty: () => isBlind() || (newest.sinceFirst < IMPATIENCE_MS && !isHandled()),
  /** Asked by all other controls but tabs and the back arrow. */
  isBlind,
};

// The lock has given way to what lay beneath it.
session.onOpened(haste.change);
