import { StyleSheet } from 'react-native';
import { CustomText, Press, Svg } from '@/components';
import { Colors } from '@/theme/colors';
import { SmallPrint } from '@/theme/fonts';
import { DISABLE_OPACITY, INNER_CARD_SPACE, ROUND } from '@/theme/sizes';

interface Props {
  label?: string;
  onPress: () => void;
  disabled?: boolean;
  testId?: string;
}

/** A button that looks like an empty tag. */
export const AddTagButton = ({ label = 'برچسب جدید', onPress, disabled, testId }: Props) => (
  <Press onPress={onPress} disabled={disabled} testID={testId} style={[styles.chip, disabled && styles.disabled]}>
    <Svg name="PlusLine" size={10} color={Colors.lightDark} />
    <CustomText {...SmallPrint} textMessage={label} color={Colors.lightDark} />
  </Press>
);

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: INNER_CARD_SPACE.xxSmall,
    minHeight: 32,
    paddingHorizontal: INNER_CARD_SPACE.small,
    borderWidth: StyleSheet.hairlineWidth,
    borderStyle: 'dashed',
    borderColor: Colors.lightDark,
    borderRadius: ROUND.small,
  },
  disabled: { opacity: DISABLE_OPACITY },
});
