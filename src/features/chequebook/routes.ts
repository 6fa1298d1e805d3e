import { lazyEntry } from '@/core/navigation/lazyEntry';
import { ROUTE_NAMES, type BuiltScreens } from '@/core/navigation/routeNames';
import type { InquiryType } from './constants';
import type { ChequeMethod, ChequeSetting, InquiredCheque } from './records';

interface ChosenMethod {
  service: ChequeMethod;
  setting: ChequeSetting;
}

declare module '@/core/navigation/routeNames' {
  interface ScreenParams {
    bouncedCheque: ChosenMethod;
    cheque: undefined;
    chequeInquiry: ChosenMethod;
    chequeInquiryResult: InquiredCheque & { inquiryType?: InquiryType };
    chequeIssue: InquiredCheque;
    chequeTransfer: InquiredCheque;
  }
}

const screen = lazyEntry(() => import('./entry'));

export const screens = {
  [ROUTE_NAMES.bouncedCheque]: screen('BouncedCheque'),
  [ROUTE_NAMES.cheque]: screen('Cheque'),
  [ROUTE_NAMES.chequeInquiry]: screen('ChequeInquiry'),
  [ROUTE_NAMES.chequeInquiryResult]: screen('ChequeInquiryResult'),
  [ROUTE_NAMES.chequeIssue]: screen('IssueCheque'),
  [ROUTE_NAMES.chequeTransfer]: screen('ChequeTransfer'),
} satisfies BuiltScreens;
