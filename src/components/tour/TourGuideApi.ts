/*
 * Makes the two requests of the tours: one reads the features an application has yet to show, the
 * other reports one as seen.
 */
import { TOUR_GUIDE_UNSEEN_FEATURES, TOUR_GUIDE_UPDATE_USER_STATUS } from '@/core/net/endpoints';
import { HttpService } from '@/core/net/HttpService';
import type { TourFeature } from './features';

export const TourGuideApi = {
  getUnseenFeatures: (application: string) =>
    HttpService.get<TourFeature[]>(TOUR_GUIDE_UNSEEN_FEATURES, { params: { application }, none: [] }),

  // The feature is identified by its name, not by its id.
  updateUserStatus: (body: { application: string; featureName: string }) =>
    HttpService.post<unknown>(TOUR_GUIDE_UPDATE_USER_STATUS, body),
};
