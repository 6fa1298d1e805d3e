import { createContext } from 'react';
import type { TourFeature } from './features';

interface Tours {
  /** What the customer who is signed in hasn't been shown yet. */
  features: readonly TourFeature[];
  /** Asks the bank for them, unless some are known. */
  getFeatures: () => void;
  /** A feature is shown once, here and on the customer's other devices. */
  markAsRead: (feature: TourFeature) => void;
}

export const TourGuideAuxiliaryContext = createContext<Tours>({
  features: [],
  getFeatures: () => undefined,
  markAsRead: () => undefined,
});
