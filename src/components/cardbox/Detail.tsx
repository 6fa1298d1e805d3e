import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SwitchButton } from '@/components/control/SwitchButton';
import { DashDivider } from '@/components/divider/DashDivider';
import { Svg } from '@/components/icon/Svg';
import { MoneyUnit } from '@/components/money/MoneyUnit';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize, SmallPrint, VazirFont } from '@/theme/fonts';
import { findImage } from '@/theme/images';
import { INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';
import { GreenTitle } from './GreenTitle';
import { ReceiptDate } from './ReceiptDate';

/** A line of the summary. */
export interface DetailRow {
  key: string;
  label: string;
  /** The value as it is shown; a line without one is left out. */
  description?: string | null;
  value?: unknown;
  /** Renders `template` in place of the description. */
  custom?: boolean;
  template?: ReactNode;
}

/** Names what is paid. */
export interface PaymentData {
  title?: string;
  subTitle?: string;
  customSubtitle?: ReactNode;
  icon?: string;
  /** The bank's code of a mobile operator, whose logo is shown. */
  operator?: string;
}

interface Props {
  paymentData?: PaymentData;
  /** In rials. */
  amount?: number | string | null;
  data?: readonly DetailRow[];
  /** The flex value of the labels; that of the values is 3. */
  labelSection?: number;
  hasDate?: boolean;
  transactionDate?: string;
  originKey?: string;
  /** Shows a switch that adds the number to the saved ones. */
  switchButton?: boolean;
  onSwitch?: (value: boolean) => void;
  /** Shows a switch that has the bill paid automatically from now on. */
  directDebit?: boolean;
  directDebitSwitchValue?: boolean;
  onDirectDebitSwitch?: () => void;
  CustomTemplateDetail?: ReactNode;
  noDataMessage?: string;
  /** Replaces the style of the card. */
  style?: StyleProp<ViewStyle>;
}

/** An IBAN isn't broken into two lines: the label beside it gets narrower. */
const LONG_NUMBER = /^\w{20,}$/;

/** A summary of a payment, before or after it is made. */
export const Detail = ({
  paymentData = {},
  amount,
  data,
  labelSection = 1,
  hasDate = false,
  transactionDate,
  originKey,
  switchButton = true,
  onSwitch,
  directDebit = false,
  directDebitSwitchValue = false,
  onDirectDebitSwitch,
  CustomTemplateDetail,
  noDataMessage = '',
  style = [Common.cardContainer, styles.card],
}: Props) => {
  const [kept, setKept] = useState(true);
  const rows = data?.filter(({ description }) => description) ?? [];
  const keep = (value: boolean) => {
    setKept(value);
    onSwitch?.(value);
  };

  return (
    <View style={style}>
      {Object.keys(paymentData).length > 0 && (
        <View style={[Common.rowDirection, styles.wrapping, rows.length > 0 && styles.header]}>
          <GreenTitle
            title={paymentData.title}
            subtitle={paymentData.subTitle}
            customSubtitle={paymentData.customSubtitle}
            icon={paymentData.icon}
            source={findImage(paymentData.operator)}
            titleColor={Colors.dark}
            style={styles.title}
            textStyle={styles.title}
          />
          {amount && Number(amount) !== 0 ? (
            <MoneyUnit
              money={amount}
              persianWord
              moneyFontSize={FontSize.xLarge}
              unitFontFamily={VazirFont.medium}
              unitColor={Colors.dark}
              containerStyle={styles.amount}
            />
          ) : null}
        </View>
      )}

      {hasDate && (
        <>
          <DashDivider />
          <ReceiptDate transactionDate={transactionDate} originKey={originKey} />
        </>
      )}

      {rows.length > 0 && (
        <>
          <DashDivider style={styles.divider} />
          {rows.map(({ key, label, description, custom, template }) => (
            <View key={key} style={styles.row}>
              <CustomText
                {...SmallPrint}
                textMessage={label}
                style={[styles.label, { flexBasis: `${(100 * labelSection) / (labelSection + 3)}%` }]}
              />
              <View style={!custom && LONG_NUMBER.test(description ?? '') ? styles.longNumber : styles.value}>
                {custom ? template : <CustomText textMessage={description ?? ''} fontSize={FontSize.xSmall} />}
              </View>
            </View>
          ))}
        </>
      )}
      {data?.length === 0 && (
        <>
          <DashDivider style={styles.divider} />
          <CustomText textMessage={noDataMessage} fontSize={FontSize.medium} centred />
        </>
      )}

      {switchButton && (
        <SwitchButton
          isEnabled={kept}
          setIsEnabled={keep}
          description="این شماره را به منتخب اضافه کن."
          style={styles.keep}
        />
      )}

      {(directDebit || CustomTemplateDetail) && <DashDivider style={styles.lastDivider} />}
      {directDebit && (
        <View style={Common.rowDirection}>
          <SwitchButton
            isEnabled={directDebitSwitchValue}
            setIsEnabled={() => onDirectDebitSwitch?.()}
            disabled={!kept}
            description="این قبض را بصورت خودکار پرداخت کن."
            style={styles.title}
          />
          <Svg name="BillDirectDebit" size={24} color={Colors.dark} style={styles.icon} />
          {!kept && <View style={Common.disabled} />}
        </View>
      )}
      {CustomTemplateDetail}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { paddingTop: INNER_CARD_SPACE.large, paddingBottom: INNER_CARD_SPACE.large },
  // If the title and the amount don't fit side by side, the amount moves to a line of its own.
  wrapping: { flexWrap: 'wrap', gap: SPACE_AROUND.xSmall },
  amount: { flexGrow: 1, flexShrink: 1, flexBasis: 'auto' },
  header: { marginBottom: SPACE_AROUND.small },
  title: { flexShrink: 1 },
  divider: { marginBottom: SPACE_AROUND.small },
  lastDivider: { marginTop: SPACE_AROUND.xSmall, marginBottom: SPACE_AROUND.medium },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE_AROUND.xSmall, marginBottom: SPACE_AROUND.small },
  label: { flexShrink: 1 },
  value: { flex: 1 },
  longNumber: { flexGrow: 1 },
  icon: { marginStart: SPACE_AROUND.small },
  keep: { marginTop: SPACE_AROUND.medium },
});
