import { StyleSheet, View } from 'react-native';
import { AccountNumber, CustomText } from '@/components';
import { CONTACT_TYPE } from '@/core/constants/transfers';
import type { SortRow } from '@/core/types/widget';
import { IranSans, SmallPrint } from '@/theme/fonts';

const NUMBERS: Readonly<Record<string, string>> = { card: CONTACT_TYPE.card, deposit: CONTACT_TYPE.deposit };

export const RowTexts = ({ row: { title, subtitle, type } }: { row: SortRow }) => (
  <View style={styles.texts}>
    {NUMBERS[type] ? (
      <AccountNumber number={title ?? ''} type={NUMBERS[type]} fontFamily={IranSans.demiBold} style={styles.number} />
    ) : (
      <CustomText textMessage={title} numberOfLines={2} />
    )}
    {!!subtitle?.trim() && <CustomText {...SmallPrint} textMessage={subtitle} numberOfLines={1} />}
  </View>
);

const styles = StyleSheet.create({
  texts: { flex: 1 },
  number: { alignSelf: 'flex-start' },
});
