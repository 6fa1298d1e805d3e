import { recordsIn } from '@/core/util/records';

/** A feature of the app that the customer hasn't been shown yet. */
export interface TourFeature {
  id: number | string;
  featureName: string;
  /** A path whose last part is the name of the screen. */
  screenName: string;
  /** The tour key of a sheet or an action bar on that screen; null when the tour is the screen's own. */
  modalName?: string | null;
  steps: readonly TourStep[];
}

export interface TourStep {
  elementName: string;
  /** Counted from 1. */
  stepNumber: number;
  title?: string;
  description?: string;
}

/** The bank's list, without features that name no screen and steps that name no element. */
export const readFeatures = (list: readonly TourFeature[] | null | undefined): TourFeature[] =>
  recordsIn(list)
    .filter(({ screenName }) => typeof screenName === 'string')
    .map((feature) => ({
      ...feature,
      steps: recordsIn(feature.steps).filter(({ elementName }) => typeof elementName === 'string'),
    }))
    // The tour of a feature without steps would never end, and would block the next one on its screen.
    .filter(({ steps }) => steps.length > 0);

/** The bank and the app write names of screens and elements with different capitals. */
export const isSameName = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();

/** The next feature to show on a screen, or on the sheet or action bar with this key. */
export const featureOf = (
  features: readonly TourFeature[],
  screen: string | undefined,
  tourKey: string | null = null,
) =>
  features.find(
    ({ screenName, modalName }) =>
      (modalName ?? null) === tourKey && screen !== undefined && isSameName(screenName.split('/').at(-1) ?? '', screen),
  );

/** The step that describes an element; undefined if the tour skips it. */
export const stepOf = (feature: TourFeature | undefined, element: string | undefined) => {
  const step = element && feature?.steps.find(({ elementName }) => isSameName(elementName, element));
  return step && step.stepNumber && (step.title || step.description) ? step : undefined;
};
