import { StyleSheet, View } from 'react-native';
import { CustomText, MoneyUnit, Svg } from '@/components';
import { isAmount } from '@/core/util/money';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import type { IconName } from '@/theme/icons';
import { INNER_CARD_SPACE } from '@/theme/sizes';

interface Props {
  icon: IconName;
  title: string;
  desc: string;
  balance?: number;
  color: string;
}

/** One of a deposit's balances, with an explanation. */
export const BalancesItems = ({ icon, title, desc, balance, color }: Props) => (
  <View style={styles.row}>
    <Svg name={icon} size={20} color={color} />
    <View style={styles.texts}>
      <View style={styles.line}>
        <CustomText textMessage={title} fontSize={FontSize.xSmall} />
        {isAmount(balance) && <MoneyUnit money={balance} moneyColor={color} />}
      </View>
      <CustomText textMessage={desc} color={Colors.lightDark} thin fontSize={FontSize.xxSmall} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: INNER_CARD_SPACE.medium },
  texts: { flex: 1, gap: INNER_CARD_SPACE.xxxSmall },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: INNER_CARD_SPACE.xSmall,
  },
});
