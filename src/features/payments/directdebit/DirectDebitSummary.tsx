import { StyleSheet, View } from 'react-native';
import { CustomText, Details, Press, Svg } from '@/components';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';

interface Props {
  description: string;
  details: { name: string; value?: string }[];
  disabled?: boolean;
  onPress: () => void;
}

/** The details of an automatic payment below a sentence. A press opens the form again. */
export const DirectDebitSummary = ({ description, details, disabled, onPress }: Props) => (
  <Press onPress={onPress} disabled={disabled} style={styles.note}>
    <View style={styles.heading}>
      <Svg name="BillDirectDebit" size={20} color={Colors.dark} />
      <CustomText textMessage={description} fontSize={FontSize.xSmall} style={styles.words} />
    </View>
    <Details titleFlex={3} details={details} />
    {disabled && <View style={Common.disabled} />}
  </Press>
);

const styles = StyleSheet.create({
  note: { gap: SPACE_AROUND.small },
  heading: { flexDirection: 'row', alignItems: 'center', gap: SPACE_AROUND.xSmall },
  words: { flexShrink: 1 },
});
