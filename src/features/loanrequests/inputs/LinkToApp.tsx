/*
 * Shows a row that opens the link described by the parameter's config, and neither reads nor
 * stores a value.
 */
import { StyleSheet } from 'react-native';
import { CustomText, Press, ServerIcon, Svg } from '@/components';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { INNER_CARD_SPACE, ROUND } from '@/theme/sizes';
import { openLink } from '../links';
import type { InputProps } from './types';

/**
 * The icon is left out if it has no data, and its data is always handed over as SVG. A fixed label
 * stands in for an empty one as well as for a missing one.
 */
export const LinkToApp = ({ parameter: { label, icon, config } }: InputProps) => (
  <Press onPress={() => openLink(config ?? {})} style={styles.row}>
    {!!icon?.icon?.data && <ServerIcon value={{ data: icon.icon.data, mimeType: 'image/svg+xml' }} size={24} />}
    <CustomText textMessage={label || 'امضای قراداد'} style={styles.label} />
    <Svg name="ArrowLeft" size={20} color={Colors.lightDark} />
  </Press>
);

const styles = StyleSheet.create({
  row: {
    ...Common.shadow,
    flexDirection: 'row',
    alignItems: 'center',
    gap: INNER_CARD_SPACE.medium,
    padding: INNER_CARD_SPACE.large,
    borderRadius: ROUND.medium,
    backgroundColor: Colors.light,
  },
  label: { flex: 1 },
});
