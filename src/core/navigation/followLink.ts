import { emitEvent, Events } from '../events';
import { session } from '../session';

/** Opens a page that is named from outside: after the sign-in, and not beneath a sheet of the page that was open. */
export const followLink = (openPage: () => void) =>
  session.whenOpen(() => {
    emitEvent(Events.linkFollowed);
    openPage();
  });
