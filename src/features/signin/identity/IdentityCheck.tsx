import { StyleSheet, View } from 'react-native';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { IdentityCheckProps } from './LoginAuthenticationContainer';

const Check = lazyScreen(() => import('./LoginAuthenticationContainer'));

/**
 * Asks the customer to prove their identity, in a sheet that opens by itself over the password step. Render it only for
 * customers who have to do so: they are few, and rendering it loads its code.
 */
export const IdentityCheck = (props: IdentityCheckProps) => (
  // This view only gives a place to what `lazyScreen` shows if the code can't be loaded.
  <View style={styles.place}>
    <Check {...props} />
  </View>
);

const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
