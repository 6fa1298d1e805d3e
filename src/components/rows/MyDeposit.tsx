import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Svg } from '@/components/icon/Svg';
import { MoneyUnit } from '@/components/money/MoneyUnit';
import { CustomText } from '@/components/text/CustomText';
import type { Deposit } from '@/core/types/deposit';
import { isAmount } from '@/core/util/money';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans, SmallPrint, VazirFont } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { Line, Row } from './Row';

interface Props extends Pick<ComponentProps<typeof Row>, 'final' | 'style'> {
  item: Deposit;
  onDepositPress: (accountNumber: string, deposit: Deposit) => void;
  onLongPress?: (accountNumber: string) => void;
  unit?: string;
  /** The colour of the title and the account number. */
  color?: string;
  /** The font of the title. */
  fontFamily?: string;
  numberFontFamily?: string;
  balanceColor?: string;
  fontSizeBalance?: number;
}

/** The styles of the customer's favourite deposits and of the others in a list. */
export const DEPOSIT_LOOKS = {
  favourite: {
    balanceColor: Colors.secondary,
    color: Colors.dark,
    fontFamily: VazirFont.medium,
    fontSizeBalance: FontSize.xLarge,
    numberFontFamily: IranSans.demiBold,
  },
  other: {
    balanceColor: Colors.dark,
    color: Colors.dark,
    fontFamily: VazirFont.thin,
    fontSizeBalance: FontSize.medium,
    numberFontFamily: IranSans.regular,
  },
} as const;

/** One deposit in a list. A blocked one is shown paler, but its details can still be opened. */
export const MyDeposit = ({
  item,
  onDepositPress,
  onLongPress,
  unit,
  color,
  fontFamily,
  numberFontFamily,
  balanceColor,
  fontSizeBalance,
  ...row
}: Props) => (
  <Row
    {...row}
    flush
    veil={item.status === 'BLOCKED' ? 'مسدود' : undefined}
    onPress={() => onDepositPress(item.accountNumber, item)}
    onLongPress={onLongPress && (() => onLongPress(item.accountNumber))}
  >
    <Line
      end={
        <CustomText
          textMessage={item.accountNumber}
          color={color}
          fontFamily={numberFontFamily}
          fontSize={FontSize.xSmall}
        />
      }
    >
      {item.businessFlag && <Svg name="Work" size={12} color={Colors.primary} style={styles.business} />}
      <CustomText
        textMessage={item.title}
        color={color}
        fontFamily={fontFamily}
        fontSize={FontSize.xSmall}
        style={styles.title}
      />
    </Line>
    <Line wraps end={<CustomText {...SmallPrint} textMessage={item.type?.name} color={Colors.lightDark} />}>
      {isAmount(item.currentBalance) && (
        <MoneyUnit
          money={item.currentBalance}
          moneyColor={balanceColor}
          moneyFontSize={fontSizeBalance}
          unit={unit}
          unitColor={Colors.dark}
        />
      )}
    </Line>
  </Row>
);

const styles = StyleSheet.create({
  business: { alignSelf: 'center', marginEnd: INNER_CARD_SPACE.xxSmall },
  title: { flexShrink: 1 },
});
