import { StyleSheet } from 'react-native';
import { GreenTitle } from '@/components/cardbox/GreenTitle';
import { Svg } from '@/components/icon/Svg';
import { Press } from '@/components/press/Press';
import { Colors } from '@/theme/colors';
import { DISABLE_OPACITY, INNER_CARD_SPACE } from '@/theme/sizes';

interface Props {
  icon: string;
  title?: string;
  subtitle?: string;
  disabled?: boolean;
  onPress: () => void;
}

/** A row of a `CommonList` that leads to another page. */
export const MenuRow = ({ disabled = false, onPress, ...texts }: Props) => (
  <Press onPress={onPress} disabled={disabled} style={styles.row}>
    <GreenTitle
      {...texts}
      iconSize={24}
      iconColor={Colors.primary}
      titleColor={Colors.dark}
      maxlimitTitle={30}
      style={[styles.grows, styles.title, disabled && styles.disabled]}
      textStyle={styles.grows}
    />
    <Svg name="ArrowLeft" size={20} stroke={disabled ? Colors.shadow : Colors.lightDark} />
  </Press>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: INNER_CARD_SPACE.xSmall,
    paddingEnd: INNER_CARD_SPACE.large,
  },
  title: { gap: INNER_CARD_SPACE.xxSmall },
  grows: { flex: 1 },
  disabled: { opacity: DISABLE_OPACITY },
});
