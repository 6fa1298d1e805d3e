import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Svg } from '@/components/icon/Svg';
import { Press } from '@/components/press/Press';
import { Colors } from '@/theme/colors';
import { INNER_CARD_SPACE } from '@/theme/sizes';

const BUTTON_SIZE = 28;
/**
 * The distance from the field's end when the button that clears the field is there too: far enough apart for a finger.
 */
export const BESIDE_CLEAR = 44;

interface Props {
  /** The height of the field in which the button is centred. */
  height: number;
  isBesideClear: boolean;
  loading: boolean;
  responseError: boolean;
  onPress?: () => void;
}

/** Shows that the list of a field's choices is loading or, if that has failed, a button that loads it again. */
export const InputButton = ({ height, isBesideClear, loading, responseError, onPress }: Props) => (
  <View style={[styles.place, { top: (height - BUTTON_SIZE) / 2 }, isBesideClear && styles.beside]}>
    {responseError && !loading && (
      <Press wide aria-label="تلاش دوباره" onPress={onPress}>
        <Svg name="Refresh" width={16} height={18} stroke={Colors.lightDark} />
      </Press>
    )}
    {loading && !responseError && (
      <ActivityIndicator size="small" color={Colors.lightDark} aria-label="در حال دریافت" />
    )}
  </View>
);

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    end: INNER_CARD_SPACE.xxSmall,
    zIndex: 1,
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  beside: { marginEnd: BESIDE_CLEAR },
});
