import { StyleSheet } from 'react-native';
import { Press, Svg } from '@/components';
import { BIOMETRY_TYPE } from '@/core/constants/biometry';
import type { BiometryType } from '@/platform/keychain/types';
import { SPACE_AROUND } from '@/theme/sizes';

interface Props {
  type: BiometryType;
  color: string;
  disabled: boolean;
  onPress: () => void;
}

const icons: Partial<Record<BiometryType, (typeof BIOMETRY_TYPE)[keyof typeof BIOMETRY_TYPE]>> = BIOMETRY_TYPE;

/** Shows the fingerprint or face prompt again. */
export const BiometricButton = ({ type, color, disabled, onPress }: Props) => (
  <Press onPress={onPress} disabled={disabled} aria-label="ورود با اثر انگشت یا چهره" style={styles.button}>
    <Svg name={icons[type] ?? 'Fingerprint'} size={45} color={color} />
  </Press>
);

const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    marginTop: SPACE_AROUND.medium,
  },
});
