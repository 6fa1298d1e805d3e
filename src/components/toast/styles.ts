/*
 * Holds the styles of both toast layouts: copyContainer belongs to CopyToast, the rest to Toast.
 * On iOS the row is translucent and shows the blur behind it; elsewhere it is opaque.
 */
import { StyleSheet } from 'react-native';
import { IS_IOS } from '@/core/constants/device';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { INNER_CARD_SPACE, ROUND, SPACE_AROUND } from '@/theme/sizes';

/**
 * The container doesn't clip its children, so the blur needs its own radius and hidden overflow to
 * follow the rounded corners. The 56 of the container is a minimum, and long texts make the row
 * higher.
 */
export const styles = StyleSheet.create({
  copyContainer: {
    alignSelf: 'center',
    backgroundColor: Colors.lightDark,
    borderRadius: ROUND.medium,
    paddingHorizontal: SPACE_AROUND.medium,
    paddingVertical: SPACE_AROUND.small,
  },
  container: {
    ...Common.rowDirection,
    minHeight: 56,
    borderRadius: ROUND.medium,
    backgroundColor: IS_IOS ? 'rgba(255, 255, 255, 0.8)' : Colors.light,
    boxShadow: '0 6px 24px rgba(0, 0, 0, 0.14)',
  },
  blur: { ...StyleSheet.absoluteFill, borderRadius: ROUND.medium, overflow: 'hidden' },
  mark: { paddingStart: INNER_CARD_SPACE.large, paddingEnd: INNER_CARD_SPACE.medium },
  message: {
    alignSelf: 'stretch',
    // In a browser, presses would otherwise go through a toast without an action.
    pointerEvents: 'auto',
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: INNER_CARD_SPACE.medium,
  },
  divider: {
    alignSelf: 'stretch',
    width: StyleSheet.hairlineWidth,
    backgroundColor: Colors.shadow,
    marginEnd: INNER_CARD_SPACE.medium,
  },
  texts: { flex: 1 },
  close: { padding: INNER_CARD_SPACE.large },
});
