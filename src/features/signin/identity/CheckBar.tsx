/*
 * Draws a title between two optional buttons, whose presence depends on their callbacks. Without
 * onBackPress there is no arrow at the start, and without onCancelPress no cross at the end, so a
 * step that can't be left in one of these ways just omits the handler.
 */
import { StyleSheet } from 'react-native';
import { BackArrow, BarRow, BarTitle, CloseButton } from '@/components';
import { Colors } from '@/theme/colors';
import { HEADER_HEIGHT_WITHOUT_NOTCH, SPACE_AROUND } from '@/theme/sizes';

interface Props {
  title: string;
  onBackPress?: () => void;
  onCancelPress?: () => void;
}

/** The title bar of the identity check: one button goes back a step, the other cancels the whole check. */
export const CheckBar = ({ title, onBackPress, onCancelPress }: Props) => (
  <BarRow
    start={onBackPress && <BackArrow onPress={onBackPress} color={Colors.lightDark} />}
    end={
      onCancelPress && (
        <CloseButton
          name="Close"
          color={Colors.lightDark}
          stroke={Colors.lightDark}
          onPress={onCancelPress}
          accessibilityLabel="لغو احراز هویت"
        />
      )
    }
    style={styles.bar}
  >
    <BarTitle title={title} color={Colors.dark} />
  </BarRow>
);

const styles = StyleSheet.create({
  bar: { minHeight: HEADER_HEIGHT_WITHOUT_NOTCH, paddingHorizontal: SPACE_AROUND.medium },
});
