/*
 * Shows the action bar in its layouts: scrolling with a few items, scrolling with more, and
 * wrapped into rows.
 */
import { View } from 'react-native';
import { Colors } from '@/theme/colors';
import { HorizontalMenu, type MenuItem } from './HorizontalMenu';

/**
 * The copying item's `value` is the name of a property: it finds the number in the `pan` given to
 * the bar below.
 */
const ofCard: readonly MenuItem[] = [
  { title: 'برداشت از این کارت', icon: 'ArrowDown', disabled: true },
  { title: 'واریز به این کارت', icon: 'ArrowUp' },
  { title: 'کپی شماره کارت', icon: 'CopyCard', type: 'copy', value: 'pan', message: 'شماره کارت کپی شد.' },
  { title: 'اشتراک گذاری', icon: 'Share' },
];

/**
 * The toggling item shows `TickSquare` only in the last state, which sets `isBlocked`; without
 * that it shows `Hot`.
 */
const ofWallet: readonly MenuItem[] = [
  ...ofCard,
  { title: 'غیرفعال کردن کیف پول', icon: 'Hot', toggleIcon: 'TickSquare', toggleValue: 'isBlocked' },
  { title: 'تراکنش‌ها', icon: 'Swap' },
];

const white = { backgroundColor: Colors.light };

export const states = {
  'of a card': () => (
    <View style={white}>
      <HorizontalMenu menus={ofCard} color={Colors.primary} padding={8} pan="6104337812345670" owner="مشتری نمونه" />
    </View>
  ),
  'longer than the screen': () => (
    <View style={white}>
      <HorizontalMenu menus={ofWallet} color={Colors.primary} marginLeft={8} />
    </View>
  ),
  'in rows': () => (
    <View style={white}>
      <HorizontalMenu menus={ofWallet} scrollView={false} dashDivider={false} color={Colors.primary} isBlocked />
    </View>
  ),
};
