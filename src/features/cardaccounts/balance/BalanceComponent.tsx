import { StyleSheet, View } from 'react-native';
import { CustomText, MoneyUnit, Svg } from '@/components';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize, SmallPrint } from '@/theme/fonts';
import { INNER_CARD_SPACE, ROUND, SPACE_AROUND } from '@/theme/sizes';

/** What can be spent with a card, in rials. */
export const BalanceComponent = ({ balance }: { balance: number }) => (
  <View style={[Common.shadow, styles.box]}>
    <Svg name="BagOfMoney" size={24} color={Colors.primary} />
    <View style={styles.amount}>
      <CustomText {...SmallPrint} textMessage="موجودی قابل برداشت" />
      <MoneyUnit money={balance} moneyColor={Colors.primary} moneyFontSize={FontSize.xLarge} unitColor={Colors.dark} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  box: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: INNER_CARD_SPACE.large,
    marginHorizontal: SPACE_AROUND.medium,
    marginTop: SPACE_AROUND.medium,
    paddingHorizontal: INNER_CARD_SPACE.large,
    paddingVertical: INNER_CARD_SPACE.medium,
    borderRadius: ROUND.medium,
    backgroundColor: Colors.light,
  },
  amount: {
    flex: 1,
    alignItems: 'flex-start',
    paddingStart: INNER_CARD_SPACE.large,
    borderStartWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.shadow,
  },
});
