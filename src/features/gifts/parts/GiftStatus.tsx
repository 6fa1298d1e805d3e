/*
 * Maps the status of a gift to a coloured label and draws it as a badge, with an optional share
 * button beside it. `statusLabel` reads the same table, so the text it gives can't differ from the
 * badge.
 */
import { StyleSheet, View } from 'react-native';
import { LocalTag, Press, Svg } from '@/components';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize } from '@/theme/fonts';
import { GIFT_STATUS } from '../constants';
import type { Gift } from '../types';

const BADGES = new Map<Gift['status'], { label: string; color: string }>([
  [GIFT_STATUS.PENDING, { label: 'منتظر بازشدن', color: 'GRAY' }],
  [GIFT_STATUS.ACTIVATED, { label: 'باز شد، دیده شد', color: 'GREEN' }],
  [GIFT_STATUS.EXPIRED, { label: 'هدیه رو باز نکرده پس فرستاد', color: 'RED' }],
]);

/**
 * Undefined for a status that isn't in the table.
 */
export const statusLabel = (status: Gift['status']) => BADGES.get(status)?.label;

interface Props {
  status: Gift['status'];
  /** Shows a share icon while the gift hasn't been received. */
  onSharePress?: () => void;
}

/**
 * The share button needs both a pending status and a handler, so a caller that passes no handler
 * gets the bare badge.
 */
export const GiftStatus = ({ status, onSharePress }: Props) => {
  const badge = BADGES.get(status);
  if (!badge) return null;
  return (
    <View style={Common.rowDirection}>
      <LocalTag {...badge} fontSize={FontSize.xxSmall} style={styles.badge} />
      {status === GIFT_STATUS.PENDING && onSharePress && (
        <Press wide aria-label="اشتراک‌گذاری" onPress={onSharePress}>
          <Svg name="Upload" size={20} color={Colors.primary} />
        </Press>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ badge: { flexShrink: 1 } });
