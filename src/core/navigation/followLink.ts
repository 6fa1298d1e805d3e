import { emitEvent, Events } from '../events';
import { session } from '../session';

/** Opens the page that a link or a notification names: after the sign-in, and with open sheets closed first. */
export const followLink = (openPage: () => void) =>
  session.whenOpen(() => {
    emitEvent(Events.linkFollowed);
    openPage();
  });
