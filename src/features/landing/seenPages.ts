import { LANDING_PAGE } from '@/core/constants/storageKeys';
import { getData, mergeItems } from '@/core/storage/records';
import type { LandingPage } from './types';

/** What the device stores about a page that was closed. */
interface Seen {
  id: number;
  seen: boolean;
  /** In milliseconds. */
  whenCancelled?: number;
}

type SeenPages = Readonly<Record<string, Seen | undefined>>;

/** A page that was postponed is shown again after a day. */
const DAY_MS = 86_400_000;

/** The first page that the customer hasn't dealt with. */
export const choosePage = (pages: readonly LandingPage[], known: SeenPages = {}, now = Date.now()) =>
  pages.find(({ id }) => {
    const page = known[id];
    return !page || (!page.seen && now - (page.whenCancelled ?? 0) >= DAY_MS);
  });

export const readSeenPages = () => getData<SeenPages>(LANDING_PAGE);

const remember = (page: Seen) => void mergeItems(LANDING_PAGE, { [page.id]: { ...page } });

export const rememberSeen = (id: number) => remember({ id, seen: true });
export const rememberCancelled = (id: number) => remember({ id, seen: false, whenCancelled: Date.now() });
