import { RefreshControl as SystemRefreshControl, type RefreshControlProps } from 'react-native';
import { Colors } from '@/theme/colors';

/** Loads anew when the customer pulls a page or a list down: `refreshControl={<RefreshControl … />}` on whatever scrolls. */
export const RefreshControl = ({ tintColor = Colors.lightDark, ...others }: RefreshControlProps) => (
  <SystemRefreshControl tintColor={tintColor} colors={[tintColor]} {...others} />
);
