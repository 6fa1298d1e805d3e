/*
 * Shows the top of a deposit's page with sample figures, once filled and once loading.
 */
import { View } from 'react-native';
import { HorizontalMenu } from '@/components/actionbar/HorizontalMenu';
import { Colors } from '@/theme/colors';
import { AccountBar } from './AccountBar';
import { AccountHead } from './AccountHead';

const balances = [
  { title: 'موجودی کل', amount: 128_450_000, color: Colors.primary },
  { title: 'موجودی قابل برداشت', amount: 96_000_000, color: Colors.lightDark },
];

/**
 * `as const` keeps the icons' names as literals; as plain strings they wouldn't fit the type of an
 * icon.
 */
const menus = [
  { title: 'برداشت از این سپرده', icon: 'ArrowDown' },
  { title: 'واریز به این سپرده', icon: 'ArrowUp' },
] as const;

/**
 * Returns a component for one state. Both get the same data, so they differ by `loading` alone.
 */
const page = (loading: boolean) => () => (
  <View style={{ marginHorizontal: -16 }}>
    <AccountBar loading={loading} number="0200022222227" title="خرج خانه" />
    <AccountHead loading={loading} balances={balances} shaba="IR970620000000200022222227">
      <HorizontalMenu menus={menus} color={Colors.primary} />
    </AccountHead>
  </View>
);

export const states = { 'of a deposit': page(false), loading: page(true) };
