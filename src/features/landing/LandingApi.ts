import { announcements } from '@/core/net/announcements';
import { LANDING_PAGE, pathTo } from '@/core/net/endpoints';
import { HttpService } from '@/core/net/HttpService';

export const LandingApi = {
  getMyLandingPages: announcements.load,
  seenLandingPage: (id: number) => HttpService.put<unknown>(pathTo(LANDING_PAGE, id, 'seen')),
};
