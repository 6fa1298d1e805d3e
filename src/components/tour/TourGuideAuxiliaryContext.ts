import { createContext } from 'react';
import type { TourFeature } from './features';

interface Tours {
  /** The features that the signed-in customer hasn't been shown yet. */
  features: readonly TourFeature[];
  /** Requests the features from the bank, unless some are already loaded. */
  getFeatures: () => void;
  /** Marks a feature as seen, on the customer's other devices too. */
  markAsRead: (feature: TourFeature) => void;
}

export const TourGuideAuxiliaryContext = createContext<Tours>({
  features: [],
  getFeatures: () => undefined,
  markAsRead: () => undefined,
});
