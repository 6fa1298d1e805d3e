import { StyleSheet } from 'react-native';
import { Press, Svg } from '@/components';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';

const SIZE = 30;

/** The close button of a page without other buttons. Its background keeps it visible on every picture. */
export const ClosePage = ({ onPress }: { onPress: () => void }) => (
  <Press onPress={onPress} wide aria-label="بستن" style={styles.button}>
    <Svg name="Close" width={12} height={12} fill={Colors.lightDark} stroke={Colors.lightDark} />
  </Press>
);

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: SPACE_AROUND.medium,
    end: SPACE_AROUND.medium,
    zIndex: 3,
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: Colors.background,
  },
});
