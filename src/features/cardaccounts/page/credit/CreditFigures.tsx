import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BarLine, CustomText, DashDivider, Details, MoneyUnit } from '@/components';
import { isAmount } from '@/core/util/money';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize, SmallPrint } from '@/theme/fonts';
import { SKELETON_TEXT_WIDTH, SPACE_AROUND } from '@/theme/sizes';
import type { CreditInvoice } from '../../types';
import { generateHeaderDetails } from './invoiceRows';

/** The white block at the top of a period: its figures, `children`, and the credit that is left. */
export const CreditFigures = ({ invoice, children }: { invoice: CreditInvoice; children?: ReactNode }) => (
  <View style={[Common.shadow, styles.block]}>
    <View style={styles.figures}>
      <Details details={generateHeaderDetails(invoice)} fontSize={14} titleFlex={1} valueFlex={1} />
      {children}
    </View>
    {isAmount(invoice.available) && (
      <>
        <DashDivider />
        <View style={styles.available}>
          <CustomText {...SmallPrint} textMessage="مانده اعتبار" />
          <MoneyUnit money={invoice.available} moneyColor={Colors.primary} moneyFontSize={20} unitColor={Colors.dark} />
        </View>
      </>
    )}
  </View>
);

const { small, medium } = SKELETON_TEXT_WIDTH;
const ROWS = ['limit', 'debt', 'account'];

export const CreditSkeleton = () => (
  <View style={[Common.shadow, styles.block]}>
    <View style={styles.figures}>
      {ROWS.map((row) => (
        <BarLine key={row} start={[small, FontSize.small]} end={[medium, FontSize.small]} />
      ))}
    </View>
    <DashDivider />
    <View style={styles.available}>
      <BarLine start={[small, FontSize.xSmall]} />
      <BarLine start={[medium, FontSize.xLarge]} />
    </View>
  </View>
);

const inset = { paddingHorizontal: SPACE_AROUND.large, paddingVertical: SPACE_AROUND.medium };

const styles = StyleSheet.create({
  block: { zIndex: 1, backgroundColor: Colors.light },
  figures: { ...inset, gap: SPACE_AROUND.small },
  available: { ...inset, alignItems: 'flex-start' },
});
