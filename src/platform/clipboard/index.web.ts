import type { Clipboard } from './types';

// Pages without https have no clipboard; `async` makes that a refusal like any other.
export const clipboard: Clipboard = {
  copy: async (text) => navigator.clipboard.writeText(text),
  read: async () => {
    // Safari and Firefox throw, for they know no such right: there every reading would halt the page until the customer
    // has answered the browser's "Paste", which nobody has asked for.
    // eslint-disable-next-line app/browsers -- where it is missing, that is a refusal too
    await navigator.permissions.query({ name: 'clipboard-read' as PermissionName });
    // eslint-disable-next-line app/browsers -- the same
    return navigator.clipboard.readText();
  },
};
