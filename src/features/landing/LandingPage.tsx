import { LandingPopup } from './LandingPopup';
import { LandingSheet } from './LandingSheet';
import type { LandingPage as Page } from './types';

export default function LandingPage({ page }: { page: Page }) {
  if (page.type === 'POPUP') return <LandingPopup page={page} />;
  return page.type === 'MODAL' ? <LandingSheet page={page} /> : null;
}
