import { TopTabs } from '@/components/tabs/TopTabs';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import * as cardaccounts from '@/features/cardaccounts/routes';
import * as depositaccounts from '@/features/depositaccounts/routes';

const { cards, deposit } = ROUTE_NAMES.depositAndCardTabs;

const screens = { ...depositaccounts.tabs, ...cardaccounts.tabs };

const TABS = [
  { name: deposit, label: 'سپرده‌ها', screen: screens[deposit] },
  { name: cards, label: 'کارت‌ها', screen: screens[cards] },
];

export const CardStackScreen = () => <TopTabs tabs={TABS} />;
