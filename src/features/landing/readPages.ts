import { recordsIn } from '@/core/util/records';
import type { LandingPage } from './types';

const heightsOf = ({ modal }: LandingPage) =>
  Array.isArray(modal?.snapPoint) ? modal.snapPoint.filter((height) => parseFloat(height) > 0) : [];

/** The bank's announcements, newest first. Pages, slides and heights with invalid data are left out. */
export const readPages = (list: readonly object[] | null): LandingPage[] =>
  recordsIn(list as readonly LandingPage[] | null)
    // A page without an id couldn't be marked as seen, and would be shown after each sign-in.
    .filter(({ id }) => Number.isFinite(id))
    .map((page) => ({ ...page, slides: recordsIn(page.slides), modal: { snapPoint: heightsOf(page) } }))
    .sort((one, other) => other.id - one.id);
