/*
 * Shows a header and a shared notice under any route that it is registered for. The route's own
 * name picks the header's title from the list; a name that isn't listed leaves the title
 * undefined.
 */
import { useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { EmptyScreen, GreenHeader } from '@/components';
import { COMING } from './texts';
import { titles } from './titles';

/** In place of a screen that isn't built yet. */
export default function SoonScreen() {
  const { name } = useRoute();
  return (
    <View style={{ flex: 1 }}>
      <GreenHeader headerTitle={Object.entries<string>(titles).find(([screen]) => screen === name)?.[1]} hasBack />
      <EmptyScreen message={COMING} />
    </View>
  );
}
