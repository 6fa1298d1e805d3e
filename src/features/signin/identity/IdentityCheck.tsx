import { StyleSheet, View } from 'react-native';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { IdentityCheckProps } from './LoginAuthenticationContainer';

const Check = lazyScreen(() => import('./LoginAuthenticationContainer'));

/**
 * Asks the customer to prove who they are, in a sheet that opens by itself over the password step. Draw it only for a
 * customer who owes that proof: few do, so its code is loaded with it.
 */
export const IdentityCheck = (props: IdentityCheckProps) => (
  // Nothing is drawn here but what stands in for the code when that doesn't come.
  <View style={styles.place}>
    <Check {...props} />
  </View>
);

const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
