import { StyleSheet, View } from 'react-native';
import { BackArrow, CustomText } from '@/components';
import { getMoney } from '@/core/util/money';
import { haveEllipsizeEffect } from '@/core/util/texts';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans, VazirFont } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';

const LONGEST_AMOUNT = 20;

interface Props {
  amount: number | string;
  /** Shows an arrow that goes back one screen. */
  hasBack?: boolean;
}

export const SelectedAmount = ({ amount, hasBack = false }: Props) => (
  <View style={styles.row}>
    {hasBack && <BackArrow color={Colors.dark} />}
    <CustomText textMessage="مبلغ انتقال وجه" fontSize={FontSize.xSmall} />
    <View style={styles.amount}>
      <CustomText
        textMessage={haveEllipsizeEffect(getMoney(amount), LONGEST_AMOUNT)}
        writingDirection="ltr"
        color={Colors.primary}
        fontFamily={IranSans.demiBold}
        fontSize={24}
        textStyle={styles.figure}
      />
      <CustomText textMessage="ریال" fontFamily={VazirFont.thin} fontSize={FontSize.xSmall} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: INNER_CARD_SPACE.xSmall },
  amount: { flexDirection: 'row', alignItems: 'center', gap: INNER_CARD_SPACE.xxSmall, marginStart: 'auto' },
  figure: { lineHeight: 50 },
});
