import { eventNames } from '@/core/analytics';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';

const { cardAndDeposit, home, services, transfer, wallet } = ROUTE_NAMES.tabs;

/** From the right edge. The names of the icons begin with those of the tabs. */
export const BOTTOM_TABS = [
  { name: wallet, event: eventNames.pagePayment },
  { name: cardAndDeposit, event: eventNames.pageDepositCard },
  { name: home, event: eventNames.pageHome },
  { name: transfer, event: eventNames.pageTransfer },
  { name: services, event: eventNames.pageServices },
] as const;
