import { followLink } from '@/core/navigation/followLink';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { links } from '@/platform/links';

type Handler = (url: string) => boolean;

let handlers: readonly Handler[] = [];

/** For a page that waits for a link. The newest handler is called first, and returns true if the link was for it. */
export const takeLinks = (handler: Handler) => {
  handlers = [handler, ...handlers];
  return () => {
    handlers = handlers.filter((other) => other !== handler);
  };
};

const SIGN_IN_TO_WEB = /^tavoro:\/\/auth\/([^/?#]+)/i;

/** Any app and any web page can send a link, so it opens nothing before the customer has signed in. */
const follow = (url: string) => {
  if (handlers.some((handler) => handler(url))) return;
  const status = SIGN_IN_TO_WEB.exec(url)?.[1];
  if (status) followLink(() => navigate(ROUTE_NAMES.auth, { status }));
};

export const followLinks = () => links.listen(follow);
