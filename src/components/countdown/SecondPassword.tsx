import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Colors } from '@/theme/colors';
import { Timer } from './Timer';
import { countdownBox } from './styles';

interface Props {
  /** Asks the bank for the card's dynamic password. */
  onPress?: () => unknown;
  /** Truthy when a password was sent: it can be asked for again after 120 seconds. */
  startCounting?: unknown;
  loading?: boolean;
  disable?: boolean;
}

const LABEL = 'درخواست رمز پویا';

export const SecondPassword = ({ onPress, startCounting, loading = false, disable }: Props) => (
  <View style={styles.row}>
    {loading ? (
      <View role="progressbar" aria-label={LABEL} style={[countdownBox.box, countdownBox.tinted]}>
        <ActivityIndicator aria-hidden size="small" color={Colors.primary} />
      </View>
    ) : (
      <Timer start={startCounting} onPress={onPress} disable={disable} buttonLable={LABEL} hasIcon buttonStyle />
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
});
