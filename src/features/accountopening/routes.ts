import { lazyEntry } from '@/core/navigation/lazyEntry';
import { ROUTE_NAMES, type BuiltScreens } from '@/core/navigation/routeNames';
import type { CustomerRequest } from './types';

declare module '@/core/navigation/routeNames' {
  interface ScreenParams {
    /** The applicant's requests, newest first. */
    customerDefinition: { data?: CustomerRequest[] } | undefined;
  }
}

const screen = lazyEntry(() => import('./entry'));

export const screens = { [ROUTE_NAMES.customerDefinition]: screen('CustomerDefinition') } satisfies BuiltScreens;
