import { StyleSheet, View } from 'react-native';
import { CommonInput, CustomText, FormContainer, Svg, TourGuideAuxiliaryStep } from '@/components';
import { MONEY_MASK } from '@/core/constants/inputs';
import { numberIn, withoutCommas } from '@/core/util/money';
import { wordifyRialsInTomans } from '@/core/util/numberWords';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans, VazirFont } from '@/theme/fonts';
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
      <CommonInput
        label="مبلغ (ریال)"
        icon="Money"
        value={value}
        onChangeText={(text) => onChange(withoutCommas(text))}
        onSubmitEditing={onSubmit}
        // An amount that is too high already, as a spoken one may be, can still be shortened.
        checkText={(current, next) => numberIn(next) <= Math.max(max, numberIn(current))}
        maskInput
        maskOptions={MONEY_MASK}
        hasClose
        clear={() => onChange('')}
        autoFocus
        autoComplete="off"
        keyboardType="numeric"
        height={54}
        inputStyle={styles.figure}
      />
    </TourGuideAuxiliaryStep>
    <CustomText
      textMessage={Number(value) >= RIALS_IN_A_TOMAN ? wordifyRialsInTomans(value) : ' '}
      fontFamily={VazirFont.thin}
      fontSize={FontSize.xSmall}
      style={styles.words}
    />
  </FormContainer>
);

/** In place of the amount's field. */
export const CeilingNotice = () => (
  <View role="alert" style={styles.notice}>
    <Svg name="Danger" width={24} height={24} fill={Colors.danger} stroke={Colors.danger} />
    <CustomText textMessage="سقف برداشت روزانه شما به پایان رسیده است." color={Colors.danger} style={styles.said} />
  </View>
);

const styles = StyleSheet.create({
  figure: { textAlign: 'left', fontFamily: IranSans.demiBold, fontSize: FontSize.xLarge },
  words: { marginTop: SPACE_AROUND.xSmall, marginHorizontal: SPACE_AROUND.xSmall },
  notice: { flexDirection: 'row', alignItems: 'center', gap: SPACE_AROUND.xSmall, padding: SPACE_AROUND.medium },
  said: { flex: 1 },
});
