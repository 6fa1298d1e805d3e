import { View } from 'react-native';
import { SelectedItem } from './SelectedItem';

const logo =
  'PHN2ZyB4bWxucz0iaHR0cDovL3d3dy53My5vcmcvMjAwMC9zdmciIHZpZXdCb3g9IjAgMCAyNCAyNCI+PHJlY3Qgd2lkdGg9IjI0IiBoZWlnaHQ9IjI0IiByeD0iNiIgZmlsbD0iIzAwNzgzNCIvPjxjaXJjbGUgY3g9IjEyIiBjeT0iMTIiIHI9IjYiIGZpbGw9Im5vbmUiIHN0cm9rZT0iI2ZmZiIgc3Ryb2tlLXdpZHRoPSIyLjUiLz48L3N2Zz4=';

const field = { height: 54, justifyContent: 'center', paddingHorizontal: 12 } as const;

export const states = {
  'in a field': () => (
    <View style={field}>
      <SelectedItem title2="اجاره خانه" number="6815301855209478" logo={logo} hasClose clear={() => undefined} />
    </View>
  ),
  IBAN: () => (
    <View style={field}>
      <SelectedItem
        title2="شرکت بازرگانی آینده‌سازان خاورمیانه و همکاران"
        number="850990000000010204471001"
        type="IBAN"
        logo={logo}
        hasClose
      />
    </View>
  ),
  'in a summary': () => (
    <View style={field}>
      <SelectedItem subtitle="برداشت از" title2="حساب روزانه" number="0010204471009" logo={logo} isFacility />
    </View>
  ),
};
