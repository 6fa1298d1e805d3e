/*
 * Keeps the Back handlers from oldest to newest; a press asks them in reverse until one returns
 * true.
 */
import type { BackHandler } from './types';

let register: { handler: BackHandler }[] = [];

export const listen = (handler: BackHandler) => {
  // A fresh object for each call, so that unsubscribing removes this entry alone, even if the same
  // handler was added twice.
  const entry = { handler };
  register.push(entry);
  return () => {
    register = register.filter((other) => other !== entry);
  };
};

export const pressBack = () => {
  // Reverses a copy, because `reverse` would change the order of the register itself.
  [...register].reverse().some(({ handler }) => handler());
};
