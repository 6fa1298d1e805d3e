import { StyleSheet, View } from 'react-native';
import { AmountField, CustomText, FormContainer, Svg, TourGuideAuxiliaryStep } from '@/components';
import { wordifyRialsInTomans } from '@/core/util/numberWords';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';

interface Props {
  /** Digits; empty while nothing is typed. */
  value: string;
  max: number;
  onChange: (value: string) => void;
  onSubmit: () => void;
}

const RIALS_IN_A_TOMAN = 10;

export const AmountCard = ({ value, max, onChange, onSubmit }: Props) => (
  <FormContainer>
    <TourGuideAuxiliaryStep elementName="input">
      <AmountField
        label="مبلغ (ریال)"
        amount={value}
        max={max}
        onChange={onChange}
        onSubmitEditing={onSubmit}
        autoFocus
        autoComplete="off"
        height={54}
        inputStyle={styles.figure}
        description={Number(value) >= RIALS_IN_A_TOMAN ? wordifyRialsInTomans(value) : undefined}
        noteSize={FontSize.xSmall}
      />
    </TourGuideAuxiliaryStep>
  </FormContainer>
);

/** Shown in place of the amount's field once the day's limit is used up. */
export const CeilingNotice = () => (
  <View role="alert" style={styles.notice}>
    <Svg name="Danger" size={24} color={Colors.danger} />
    <CustomText textMessage="سقف برداشت روزانه شما به پایان رسیده است." color={Colors.danger} style={styles.said} />
  </View>
);

const styles = StyleSheet.create({
  figure: { textAlign: 'left', fontFamily: IranSans.demiBold, fontSize: FontSize.xLarge },
  notice: { flexDirection: 'row', alignItems: 'center', gap: SPACE_AROUND.xSmall, padding: SPACE_AROUND.medium },
  said: { flex: 1 },
});
