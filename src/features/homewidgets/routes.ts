import { lazyEntry } from '@/core/navigation/lazyEntry';
import { ROUTE_NAMES, type BuiltScreens } from '@/core/navigation/routeNames';
import type { CardList } from '@/core/types/card';
import type { DepositList } from '@/core/types/deposit';

declare module '@/core/navigation/routeNames' {
  interface ScreenParams {
    sortCard: { data: CardList };
    sortDeposit: { data: DepositList };
    sortEachWidget: { widgetName: 'card' | 'deposit' | 'report' | 'transaction' };
    SortWidget: undefined;
  }
}

const screen = lazyEntry(() => import('./entry'));

export const screens = {
  [ROUTE_NAMES.sortCard]: screen('SortCard'),
  [ROUTE_NAMES.sortDeposit]: screen('SortDeposit'),
  [ROUTE_NAMES.sortEachWidget]: screen('SortEachWidget'),
  [ROUTE_NAMES.sortWidget]: screen('SortWidget'),
} satisfies BuiltScreens;
