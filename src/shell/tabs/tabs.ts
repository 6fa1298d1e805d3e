import { eventNames } from '@/core/analytics';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';

const { cardAndDeposit, home, services, transfer, wallet } = ROUTE_NAMES.tabs;

/** The tabs in their order from the right. An icon's name is that of its tab with "Fill" after it. */
export const BOTTOM_TABS = [
  { name: wallet, event: eventNames.pagePayment },
  { name: cardAndDeposit, event: eventNames.pageDepositCard },
  { name: home, event: eventNames.pageHome },
  { name: transfer, event: eventNames.pageTransfer },
  { name: services, event: eventNames.pageServices },
] as const;
