import { TopTabs } from '@/components/tabs/TopTabs';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { SoonTab } from '../soon/SoonTab';

const { cards, deposit } = ROUTE_NAMES.depositAndCardTabs;

const TABS = [
  { name: deposit, label: 'سپرده‌ها', screen: SoonTab },
  { name: cards, label: 'کارت‌ها', screen: SoonTab },
];

export const CardStackScreen = () => <TopTabs tabs={TABS} />;
