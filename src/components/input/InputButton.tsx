import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Svg } from '@/components/icon/Svg';
import { Press } from '@/components/press/Press';
import { Colors } from '@/theme/colors';
import { INNER_CARD_SPACE } from '@/theme/sizes';

const BUTTON_SIZE = 28;
/** What the button takes of a field beside the one that clears it: far enough apart for a finger. */
export const BESIDE_CLEAR = 44;

interface Props {
  /** Of the box that the button stands in. */
  height: number;
  isBesideClear: boolean;
  loading: boolean;
  responseError: boolean;
  onPress?: () => void;
}

/** How the list behind a field is doing: on its way, or to be loaded again. */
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
