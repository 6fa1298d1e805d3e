/*
 * Provides sample menus that show `DataList` as one block and as separate cards, on different
 * backgrounds, and with a control instead of an icon.
 */
import { SwitchButton } from '@/components/control/SwitchButton';
import { Colors } from '@/theme/colors';
import { DataList } from './DataList';

/**
 * Even an empty handler matters: without `onPress` or a row's own `method`, `DataList` gives its
 * rows no press callback.
 */
const nothing = () => undefined;

/**
 * `as const` keeps the icon names as literal types; the readonly array it produces is accepted by
 * `data`.
 */
const menu = [
  { title: 'انتقال به حساب خودم', subtitle: 'از سپرده یا کارت', icon: 'Deposit' },
  { title: 'انتقال زمان‌دار', subtitle: 'در تاریخی که شما می‌خواهید، یک بار یا هر ماه', icon: 'Calender' },
  { title: 'انتقال با کد', icon: 'Scan', disable: true },
] as const;

export const states = {
  menu: () => <DataList data={menu} onPress={nothing} />,
  'on white': () => <DataList data={menu} onPress={nothing} backgroundColor={Colors.light} />,
  separate: () => <DataList data={menu} onPress={nothing} separate backgroundColor={Colors.light} />,
  'with a switch': () => (
    <DataList
      data={[
        {
          title: 'ورود با اثر انگشت',
          template: <SwitchButton isEnabled setIsEnabled={nothing} accessibilityLabel="ورود با اثر انگشت" />,
        },
      ]}
      backgroundColor={Colors.light}
    />
  ),
};
