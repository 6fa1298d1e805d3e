import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Press } from '@/components/press/Press';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';

interface Props {
  /** Shows the button that saves. */
  save?: boolean;
  saveLabel?: string;
  /** That button is `final`: see `Press`. */
  final?: boolean;
  onSave?: () => void;
  onCancel?: () => void;
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The header of a sheet in which something is chosen, with a button that saves and one that goes back. */
export const ActionHeader = ({
  save = false,
  saveLabel = 'ذخیره',
  final,
  onSave,
  onCancel,
  loading = false,
  style,
}: Props) => (
  <View style={[Common.rowDirection, styles.row, style]}>
    {save ? (
      <Press final={final} onPress={onSave} disabled={loading} wide style={styles.save}>
        <CustomText textMessage={saveLabel} color={Colors.secondary} fontSize={FontSize.large} />
        {loading && <ActivityIndicator aria-label="در حال انجام" size="small" color={Colors.primary} />}
      </Press>
    ) : (
      <View />
    )}
    <Press onPress={onCancel} disabled={loading} wide>
      <CustomText textMessage="بازگشت" color={Colors.secondary} thin fontSize={FontSize.large} />
    </Press>
  </View>
);

const styles = StyleSheet.create({
  row: { padding: SPACE_AROUND.medium },
  save: { flexDirection: 'row', alignItems: 'center', gap: INNER_CARD_SPACE.xxxSmall },
});
