import { StyleSheet } from 'react-native';
import { SPACE_AROUND } from '@/theme/sizes';

export const issueStyles = StyleSheet.create({
  stack: { gap: SPACE_AROUND.medium },
  /** Leaves space above for the badge. */
  info: { marginTop: SPACE_AROUND.large - SPACE_AROUND.xSmall, marginBottom: 0 },
  middle: { alignSelf: 'center' },
  centred: { textAlign: 'center' },
  fill: { flex: 1 },
});
