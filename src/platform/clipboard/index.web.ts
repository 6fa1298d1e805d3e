import type { Clipboard } from './types';

// Pages without https have no clipboard; `async` makes that a refusal like any other.
export const clipboard: Clipboard = {
  copy: async (text) => navigator.clipboard.writeText(text),
  // eslint-disable-next-line app/browsers -- where it is missing, that is a refusal too
  read: async () => navigator.clipboard.readText(),
};
