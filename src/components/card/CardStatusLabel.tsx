import { StyleSheet, View } from 'react-native';
import { Svg } from '@/components/icon/Svg';
import { CustomText } from '@/components/text/CustomText';
import { darkenColor } from '@/core/util/colors';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import type { IconName } from '@/theme/icons';
import { INNER_CARD_SPACE, ROUND } from '@/theme/sizes';

const INACTIVE: ReadonlyMap<string | undefined, string> = new Map([
  ['EMBOSSING', 'صادر شده، منتظر فعال‌سازی'],
  ['WARM', 'کارت غیر فعال'],
]);

/** Why a card can't be used yet. Such cards are shown in grey. */
export const inactiveText = (status: string | undefined) => INACTIVE.get(status);

interface Props {
  status?: string;
  color?: string;
  /** Shows `text`, in a darker shade of `color`, in place of the status. */
  custom?: boolean;
  svg?: IconName;
  text?: string;
  /** The icon's size. */
  size?: number;
}

/** A label across the middle of a card. */
export const CardStatusLabel = ({
  status,
  color = Colors.lightDark,
  custom = false,
  svg,
  text = 'طرح سلوانداران',
  size = 12,
}: Props) => {
  const label = custom ? text : inactiveText(status);
  if (!label) return null;
  const ink = custom ? darkenColor(color, 0.5) : Colors.lightDark;
  return (
    <View style={styles.layer}>
      <View style={styles.pill}>
        {svg && <Svg name={svg} size={size} stroke={ink} style={styles.icon} />}
        <CustomText textMessage={label} color={ink} fontSize={FontSize.xxSmall} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: ROUND.small,
    paddingHorizontal: INNER_CARD_SPACE.small,
    paddingVertical: INNER_CARD_SPACE.xxSmall,
    // With less white, the text would lose its contrast on a dark card.
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
  },
  icon: { marginEnd: INNER_CARD_SPACE.xxxSmall },
});
