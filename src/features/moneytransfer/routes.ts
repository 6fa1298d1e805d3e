import { lazyEntry } from '@/core/navigation/lazyEntry';
import { ROUTE_NAMES, type BuiltScreens } from '@/core/navigation/routeNames';
import type { AmountParams, AutoTransferRegisterParams, FinalCheckParams } from './types';

declare module '@/core/navigation/routeNames' {
  interface ScreenParams {
    amount: AmountParams;
    autoTransferList: undefined;
    autoTransferRegister: AutoTransferRegisterParams;
    finalCheck: FinalCheckParams;
  }
}

const screen = lazyEntry(() => import('./entry'));

export const screens = {
  [ROUTE_NAMES.amount]: screen('AmountScreen'),
  [ROUTE_NAMES.autoTransferList]: screen('AutoTransferList'),
  [ROUTE_NAMES.autoTransferRegister]: screen('RegisterAutoTransfer'),
  [ROUTE_NAMES.finalCheck]: screen('FinalCheckScreen'),
} satisfies BuiltScreens;

export const tabs = { Transfer: screen('TransferMainScreen') };
