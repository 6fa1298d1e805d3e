import { lazyEntry } from '@/core/navigation/lazyEntry';
import { ROUTE_NAMES, type BuiltScreens } from '@/core/navigation/routeNames';
import type { Id } from '@/core/types/common';
import type { ProductInfo, ServiceRequest, ServiceStep } from './requestTypes';

/** One of `BPMS_TYPES`; loans where a link names none. */
interface Service {
  id?: Id;
  type?: string;
}

interface Guide {
  steps?: unknown[];
  info?: ProductInfo | null;
}

declare module '@/core/navigation/routeNames' {
  interface ScreenParams {
    bpms: Service | undefined;
    bpmsComment: { requestId: Id };
    /** `data` is the request to go on with; without it a new one begins. */
    bpmsForm: (Service & Guide & { data?: ServiceRequest | null }) | undefined;
    bpmsGuide: (Guide & { step?: ServiceStep }) | undefined;
  }
}

const screen = lazyEntry(() => import('./entry'));

export const screens = {
  [ROUTE_NAMES.bpms]: screen('BPMS'),
  [ROUTE_NAMES.bpmsComment]: screen('BPMSComment'),
  [ROUTE_NAMES.bpmsForm]: screen('BPMSForm'),
  [ROUTE_NAMES.bpmsGuide]: screen('BPMSGuide'),
} satisfies BuiltScreens;

/** Titles of the screens that aren't built yet. */
export const soon = {
  bpmsOptions: 'تسهیلات',
  contracts: 'قراردادها',
  listOfFacilities: 'فهرست تسهیلات',
  loanOfThirdParty: 'پرداخت قسط دیگران',
  loanWithSheba: 'پرداخت قسط با شبا',
};
