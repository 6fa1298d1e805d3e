/*
 * Draws one bounced cheque as a card that can be pressed, with its numbers, its dates and
 * branches, and the reason beside the amount. It keeps no state and leaves the press to the
 * caller. The date format is exported so that the sheet with the cheque's details shows a day the
 * same way.
 */
import { StyleSheet, View } from 'react-native';
import { CustomText, DashDivider, Details, MoneyUnit, Press } from '@/components';
import { miladitoShamsi, type ServerDate } from '@/core/util/dates';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize, IranSans, SmallPrint } from '@/theme/fonts';
import { INNER_CARD_SPACE, ROUND } from '@/theme/sizes';
import type { BouncedChequeRecord } from '../records';

/**
 * A single jM or jD adds no leading zero: 1403/7/9, not 1403/07/09.
 */
export const shortDay = (date: ServerDate) => miladitoShamsi(date, 'jYYYY/jM/jD');

/**
 * The default value covers undefined only. `??` is there for null, which String would turn into
 * the word "null"; a 0 is kept.
 */
const Captioned = ({ caption, value = '' }: { caption: string; value?: string | number }) => (
  <View>
    <CustomText {...SmallPrint} textMessage={caption} color={Colors.lightDark} />
    <CustomText textMessage={String(value ?? '')} fontFamily={IranSans.medium} />
  </View>
);

/**
 * An amount of 0 is left out like an absent one. With `&&` instead of the ternary, a bare 0 would
 * end up inside a View, which React Native can't draw outside a text element.
 */
export const BouncedCard = ({ cheque, onPress }: { cheque: BouncedChequeRecord; onPress: () => void }) => (
  <Press onPress={onPress} style={styles.card}>
    <View style={styles.ends}>
      <Captioned caption="سریال چک" value={cheque.serial} />
      <Captioned caption="شناسه چک" value={cheque.idCheque} />
    </View>
    <DashDivider />
    <Details
      details={[
        { name: 'تاریخ چک', value: shortDay(cheque.deadlineDateTimeStamp) },
        { name: 'تاریخ برگشت', value: shortDay(cheque.bouncedDateTimeStamp) },
        { name: 'شعبه', value: cheque.originBranchName },
        { name: 'شعبه برگشت', value: cheque.bouncedBranchName },
      ]}
    />
    <DashDivider />
    <View style={styles.ends}>
      <CustomText
        textMessage={cheque.bouncedReasonValue}
        color={Colors.danger}
        fontSize={FontSize.xSmall}
        style={styles.reason}
      />
      {cheque.amount ? (
        <MoneyUnit money={cheque.amount} persianWord moneyFontSize={FontSize.medium} containerStyle={styles.amount} />
      ) : null}
    </View>
  </Press>
);

const styles = StyleSheet.create({
  card: {
    ...Common.shadow,
    backgroundColor: Colors.light,
    borderRadius: ROUND.medium,
    padding: INNER_CARD_SPACE.large,
    gap: INNER_CARD_SPACE.medium,
  },
  ends: { ...Common.rowDirection, flexWrap: 'wrap', gap: INNER_CARD_SPACE.xSmall },
  reason: { flexShrink: 1 },
  amount: { flexGrow: 1, flexShrink: 1, flexBasis: 'auto' },
});
