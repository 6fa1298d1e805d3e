import { LANDING_PAGE, pathTo } from '@/core/net/endpoints';
import { HttpService } from '@/core/net/HttpService';

export const LandingApi = {
  seenLandingPage: (id: number) => HttpService.put<unknown>(pathTo(LANDING_PAGE, id, 'seen')),
};
