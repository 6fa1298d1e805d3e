/*
 * Draws a title, a value and an icon as one row that can be pressed. It copies nothing itself: the
 * caller's `onPress` has to do that.
 */
import { StyleSheet } from 'react-native';
import { Svg } from '@/components/icon/Svg';
import { Press } from '@/components/press/Press';
import { CustomText } from '@/components/text/CustomText';
import { directionOf } from '@/core/util/digits';
import { Colors } from '@/theme/colors';
import { FontSize, setFontFamilyForValue, SmallPrint } from '@/theme/fonts';
import type { IconName } from '@/theme/icons';
import { SPACE_AROUND } from '@/theme/sizes';

interface Props {
  title: string;
  /**
   * Its own characters decide the font and the direction, so a number and a Persian text can use
   * the same row.
   */
  value: string;
  icon: IconName;
  onPress?: () => void;
}

/** A number or a key, which a press copies. */
export const CopyRow = ({ title, value, icon, onPress }: Props) => (
  <Press onPress={onPress} style={styles.row}>
    <CustomText {...SmallPrint} textMessage={title} style={styles.title} />
    <CustomText
      textMessage={value}
      fontFamily={setFontFamilyForValue(value)}
      fontSize={FontSize.xSmall}
      writingDirection={directionOf(value)}
      style={styles.value}
    />
    <Svg name={icon} size={20} color={Colors.dark} />
  </Press>
);

/**
 * A long title gives way to the value, which doesn't shrink. The limit of 70% leaves the title
 * some room beside a long value.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE_AROUND.small,
    padding: SPACE_AROUND.medium,
    borderRadius: SPACE_AROUND.medium,
    backgroundColor: Colors.background,
  },
  title: { flexGrow: 1, flexShrink: 1 },
  value: { flexShrink: 0, maxWidth: '70%' },
});
