import { RefreshControl as SystemRefreshControl, type RefreshControlProps } from 'react-native';
import { Colors } from '@/theme/colors';

/**
 * Loads a page or a list again when the customer pulls it down: `refreshControl={<RefreshControl … />}` on any scroll
 * view.
 */
export const RefreshControl = ({ tintColor = Colors.lightDark, ...others }: RefreshControlProps) => (
  <SystemRefreshControl tintColor={tintColor} colors={[tintColor]} {...others} />
);
