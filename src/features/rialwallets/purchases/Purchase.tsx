/*
 * Draws one purchase as a pressable card with its amount above the source wallet, time and mobile
 * number. It hands the whole record back when pressed, so the list can use one handler for its
 * cards.
 */
import { StyleSheet, View } from 'react-native';
import { CustomImage, DashDivider, Details, FormContainer, MoneyUnit, Press } from '@/components';
import { miladitoShamsi } from '@/core/util/dates';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { SPACE_AROUND } from '@/theme/sizes';
import type { PurchaseRecord } from '../types';

/**
 * The time is formatted twice, once as a Jalali date and once as hours and minutes, then joined.
 * If the date comes out empty, the value stays empty too, instead of showing the word for "at"
 * without a day.
 */
function detailsOf({ sourceWalletNo, createTime, mobile }: PurchaseRecord) {
  const day = miladitoShamsi(createTime, 'dddd jD jMMMM jYYYY');
  return [
    { name: 'شماره مبدا', value: sourceWalletNo },
    { name: 'زمان خرید', value: day && `${day} ساعت ${miladitoShamsi(createTime, 'HH:mm')}` },
    { name: 'موبایل', value: mobile },
  ];
}

export const Purchase = ({ item, onPress }: { item: PurchaseRecord; onPress: (item: PurchaseRecord) => void }) => (
  <Press onPress={() => onPress(item)}>
    <FormContainer style={styles.card}>
      <View style={styles.top}>
        <CustomImage source={Images.purchase} width={45} height={45} />
        <MoneyUnit money={item.amount} moneyColor={Colors.primary} moneyFontSize={FontSize.large} persianWord />
      </View>
      <DashDivider />
      <Details details={detailsOf(item)} titleFlex={1} valueFlex={2} />
    </FormContainer>
  </Press>
);

const styles = StyleSheet.create({
  card: { gap: SPACE_AROUND.small },
  top: { flexDirection: 'row', alignItems: 'center', gap: SPACE_AROUND.medium },
});
