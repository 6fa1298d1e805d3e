import { recordsIn } from '@/core/util/records';
import type { LandingPage } from './types';

const heightsOf = ({ modal }: LandingPage) =>
  Array.isArray(modal?.snapPoint) ? modal.snapPoint.filter((height) => parseFloat(height) > 0) : [];

/** The bank's announcements, the newest first, without the pages, slides and heights that can't be read. */
export const readPages = (list: readonly LandingPage[] | null): LandingPage[] =>
  recordsIn(list)
    // Without an id nobody could remember that the page was seen, and it would come at each sign-in.
    .filter(({ id }) => Number.isFinite(id))
    .map((page) => ({ ...page, slides: recordsIn(page.slides), modal: { snapPoint: heightsOf(page) } }))
    .sort((one, other) => other.id - one.id);
