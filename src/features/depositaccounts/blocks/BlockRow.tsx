import { StyleSheet, View } from 'react-native';
import { CustomText, MoneyUnit, Press, Svg } from '@/components';
import type { BlockedAmount } from '@/core/types/deposit';
import { miladitoShamsi } from '@/core/util/dates';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize, IranSans } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';

export const BlockRow = ({ row, onPress }: { row: BlockedAmount; onPress: () => void }) => (
  <Press onPress={onPress} style={[Common.cardContainer, styles.card]}>
    <Svg name="longTermDeposit" size={22} color={Colors.primary} />
    <View style={styles.texts}>
      {!!row.description && <CustomText textMessage={row.description} fontSize={FontSize.xSmall} />}
      {!!row.timestamp && (
        <View style={styles.date}>
          <Svg name="Calender" size={14} color={Colors.lightDark} />
          <CustomText
            textMessage={miladitoShamsi(Number(row.timestamp), 'jYYYY/jMM/jDD')}
            color={Colors.lightDark}
            fontFamily={IranSans.regular}
            fontSize={FontSize.xSmall}
          />
        </View>
      )}
    </View>
    {!!row.amount && <MoneyUnit money={row.amount} />}
  </Press>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: INNER_CARD_SPACE.medium,
    minHeight: 64,
    paddingBottom: INNER_CARD_SPACE.medium,
  },
  texts: { flex: 1, gap: INNER_CARD_SPACE.xxxSmall },
  date: { flexDirection: 'row', alignItems: 'center', gap: INNER_CARD_SPACE.xxSmall },
});
