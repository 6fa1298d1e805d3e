/*
 * Declares the parameters of the deposit screens and connects their route names to components,
 * which are named by string and come from one entry module through `lazyEntry`.
 */
import { lazyEntry } from '@/core/navigation/lazyEntry';
import { ROUTE_NAMES, type BuiltScreens } from '@/core/navigation/routeNames';
import type { OpenedDeposit } from '@/features/payments';
import type { DepositData } from './types';

/**
 * Merged into the interface of the navigation module, which types `ScreenProps` in the screens.
 * Where undefined is allowed, a screen must cope with having no parameters.
 */
declare module '@/core/navigation/routeNames' {
  interface ScreenParams {
    blockList: { accountNumber: string };
    depositDetail: { accountNumber: string };
    /** With `subType` only products of these sub-types are listed, below the text `messageInfo`. */
    depositTypes: { subType?: readonly string[]; messageInfo?: string } | undefined;
    inquiryIban: { title?: string } | undefined;
    newDeposit: { depositData: DepositData };
    openDepositReceipt: { transferDetails: OpenedDeposit };
    signature: { accountNumber: string };
  }
}

const screen = lazyEntry(() => import('./entry'));

/**
 * `satisfies` checks the table against `BuiltScreens` and still keeps its exact type.
 */
export const screens = {
  [ROUTE_NAMES.blockList]: screen('BlockList'),
  [ROUTE_NAMES.depositDetail]: screen('DepositDetails'),
  [ROUTE_NAMES.depositTypes]: screen('DepositType'),
  [ROUTE_NAMES.inquiryIban]: screen('InquiryIban'),
  [ROUTE_NAMES.newDeposit]: screen('OpenDepositTemplate'),
  [ROUTE_NAMES.openDepositReceipt]: screen('OpenDepositReceipt'),
  [ROUTE_NAMES.signature]: screen('WithDraw'),
} satisfies BuiltScreens;

export const tabs = { [ROUTE_NAMES.depositAndCardTabs.deposit]: screen('DepositAll') };
