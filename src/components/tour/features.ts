import { recordsIn } from '@/core/util/records';

/** A part of the app that the customer hasn't been shown yet. */
export interface TourFeature {
  id: number | string;
  featureName: string;
  /** A path that ends in the name of the screen. */
  screenName: string;
  /** The tour key of a sheet or an action bar on that screen; null when the tour is the screen's own. */
  modalName: string | null;
  steps: readonly TourStep[];
}

export interface TourStep {
  elementName: string;
  /** From 1. */
  stepNumber: number;
  title?: string;
  description?: string;
}

/** The bank's list, without the features and steps that name no screen or element. */
export const readFeatures = (list: readonly TourFeature[] | null | undefined): TourFeature[] =>
  recordsIn(list)
    .filter(({ screenName }) => typeof screenName === 'string')
    .map((feature) => ({
      ...feature,
      steps: recordsIn(feature.steps).filter(({ elementName }) => typeof elementName === 'string'),
    }))
    // A feature without steps never ends, and would stand in the way of the next one on its screen.
    .filter(({ steps }) => steps.length > 0);

/** The bank and the app write names of screens and elements with different capitals. */
export const isSameName = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();

/** The feature that is toured next on a screen, or on the sheet or action bar with this key. */
export const featureOf = (
  features: readonly TourFeature[],
  screen: string | undefined,
  tourKey: string | null = null,
) =>
  features.find(
    ({ screenName, modalName }) =>
      modalName === tourKey && screen !== undefined && isSameName(screenName.split('/').at(-1) ?? '', screen),
  );

/** What the tour says about an element; nothing when it passes it by. */
export const stepOf = (feature: TourFeature | undefined, element: string | undefined) => {
  const step = element && feature?.steps.find(({ elementName }) => isSameName(elementName, element));
  return step && step.stepNumber && (step.title || step.description) ? step : undefined;
};
