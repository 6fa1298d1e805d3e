import { StyleSheet, View } from 'react-native';
import { BackArrow, CustomText } from '@/components';
import { getMoney } from '@/core/util/money';
import { haveEllipsizeEffect } from '@/core/util/texts';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans, SmallPrint } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';

const LONGEST_AMOUNT = 20;

interface Props {
  amount: number | string;
  /** What the bank charges for the transfer; undefined if it isn't known. */
  fee?: number;
  /** Shows an arrow that goes back one screen. */
  hasBack?: boolean;
}

const Unit = () => <CustomText {...SmallPrint} textMessage="ریال" />;

export const SelectedAmount = ({ amount, fee, hasBack = false }: Props) => (
  <View>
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
        <Unit />
      </View>
    </View>
    {fee !== undefined && (
      <View style={[styles.row, styles.fee]}>
        <CustomText textMessage={fee ? 'کارمزد' : 'بدون کارمزد'} fontSize={FontSize.xSmall} />
        {fee > 0 && (
          <View style={styles.amount}>
            <CustomText textMessage={getMoney(fee)} writingDirection="ltr" fontFamily={IranSans.medium} />
            <Unit />
          </View>
        )}
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: INNER_CARD_SPACE.xSmall },
  amount: { flexDirection: 'row', alignItems: 'center', gap: INNER_CARD_SPACE.xxSmall, marginStart: 'auto' },
  figure: { lineHeight: 50 },
  fee: { paddingBottom: INNER_CARD_SPACE.xSmall },
});
