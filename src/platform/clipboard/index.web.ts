import type { Clipboard } from './types';

// Pages without https have no clipboard. `async` turns the error into a rejection, as after a refusal.
export const clipboard: Clipboard = {
  copy: async (text) => navigator.clipboard.writeText(text),
  read: async () => {
    // Safari and Firefox don't know this permission and throw. That is intended: each reading would show a "Paste"
    // button there and block the page until the customer has answered.
    // eslint-disable-next-line app/browsers -- where it is missing, this rejects, as after a refusal
    await navigator.permissions.query({ name: 'clipboard-read' as PermissionName });
    // eslint-disable-next-line app/browsers -- the same
    return navigator.clipboard.readText();
  },
};
