/*
 * Declares the parameters of the loan pages and maps their route names to lazily loaded screens.
 * The types are merged into the shared `ScreenParams`, so `ScreenProps` and `navigate` know them.
 */
import { lazyEntry } from '@/core/navigation/lazyEntry';
import { ROUTE_NAMES, type BuiltScreens } from '@/core/navigation/routeNames';
import type { Id } from '@/core/types/common';
import type { ProductInfo, ServiceRequest, ServiceStep } from './requestTypes';

/** One of `BPMS_TYPES`. A link without one opens loans. */
interface Service {
  id?: Id;
  type?: string;
}

interface Guide {
  steps?: unknown[];
  info?: ProductInfo | null;
}

/**
 * Where undefined is part of a type, the page can be opened without parameters and must cope with
 * that, as `BPMSForm` does with its defaults.
 */
declare module '@/core/navigation/routeNames' {
  interface ScreenParams {
    bpms: Service | undefined;
    bpmsComment: { requestId: Id };
    /** `data` is the request to continue. Without it a new one is started. */
    bpmsForm: (Service & Guide & { data?: ServiceRequest | null }) | undefined;
    bpmsGuide: (Guide & { step?: ServiceStep }) | undefined;
    bpmsOptions: { type?: string } | undefined;
    contracts: { loanId: string };
    listOfFacilities: undefined;
    loanOfThirdParty: undefined;
    loanWithSheba: undefined;
  }
}

/**
 * The import sits in a function, so registering the routes doesn't load the pages themselves.
 */
const screen = lazyEntry(() => import('./entry'));

/**
 * `satisfies` checks the map against `BuiltScreens` but keeps its exact keys in the type.
 */
export const screens = {
  [ROUTE_NAMES.bpms]: screen('BPMS'),
  [ROUTE_NAMES.bpmsComment]: screen('BPMSComment'),
  [ROUTE_NAMES.bpmsForm]: screen('BPMSForm'),
  [ROUTE_NAMES.bpmsGuide]: screen('BPMSGuide'),
  [ROUTE_NAMES.bpmsOptions]: screen('BpmsOptions'),
  [ROUTE_NAMES.contracts]: screen('Contracts'),
  [ROUTE_NAMES.listOfFacilities]: screen('ListOfFacilities'),
  [ROUTE_NAMES.loanOfThirdParty]: screen('LoanOfThirdParty'),
  [ROUTE_NAMES.loanWithSheba]: screen('LoanWithSheba'),
} satisfies BuiltScreens;
