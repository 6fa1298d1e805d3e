/*
 * Keeps the list of features whose tours are still to be shown and passes it down through a
 * context, with one function that fetches it and one that takes a feature off it. The list is
 * emptied when the session forgets the customer, after which `getFeatures` asks the server again.
 */
import { useCallback, useEffect, useMemo, useState, type ReactNode } from 'react';
import { reportUnlessTold } from '@/core/net/errors';
import { session } from '@/core/session';
import { readFeatures, type TourFeature } from './features';
import { TourGuideApi } from './TourGuideApi';
import { TourGuideAuxiliaryContext } from './TourGuideAuxiliaryContext';
import { TourHost } from './TourHost';

const APPLICATION = 'TAVORO';

/** Must contain everything that a tour can point at, including sheets. The tours are rendered over the children. */
export const TourGuideAuxiliaryProvider = ({ children }: { children: ReactNode }) => {
  const [features, setFeatures] = useState<readonly TourFeature[]>([]);
  useEffect(() => session.onCustomerForgotten(() => setFeatures([])), []);

  const getFeatures = useCallback(() => {
    // An empty answer leaves the length at 0, so the next call sends a request again.
    if (features.length) return;
    TourGuideApi.getUnseenFeatures(APPLICATION).then(({ data }) => setFeatures(readFeatures(data)), reportUnlessTold);
  }, [features]);

  const markAsRead = useCallback((feature: TourFeature) => {
    TourGuideApi.updateUserStatus({ application: APPLICATION, featureName: feature.featureName }).catch(
      reportUnlessTold,
    );
    // Doesn't wait for the request, so the feature leaves the list even if the request fails.
    // Features are compared by identity: pass the object from this list, not a copy.
    setFeatures((known) => known.filter((other) => other !== feature));
  }, []);

  const tours = useMemo(() => ({ features, getFeatures, markAsRead }), [features, getFeatures, markAsRead]);
  return (
    <TourGuideAuxiliaryContext value={tours}>
      <TourHost>{children}</TourHost>
    </TourGuideAuxiliaryContext>
  );
};
