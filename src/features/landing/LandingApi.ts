import { LANDING_PAGE, pathTo } from '@/core/net/endpoints';
import { HttpService } from '@/core/net/HttpService';
import type { LandingPage } from './types';

export const LandingApi = {
  getMyLandingPages: () => HttpService.get<LandingPage[]>(LANDING_PAGE, { mayBeEmpty: true }),
  seenLandingPage: (id: number) => HttpService.put<unknown>(pathTo(LANDING_PAGE, id, 'seen')),
};
