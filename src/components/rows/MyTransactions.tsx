import { memo, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Svg } from '@/components/icon/Svg';
import { CustomText } from '@/components/text/CustomText';
import { navigate } from '@/core/navigation/navigation';
import { useAppSelector } from '@/core/statestore/store';
import { miladitoShamsi } from '@/core/util/dates';
import { getMoney, isAmount } from '@/core/util/money';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans, VazirFont } from '@/theme/fonts';
import { INNER_CARD_SPACE, TRANSACTION_ARROW_SIZE } from '@/theme/sizes';
import { Line, Row } from './Row';
import { descriptionOf, detailsOf, hasDetails, isDebit, isGift, type TransactionRow } from './transactionRow';

interface Props {
  item: TransactionRow;
  style?: StyleProp<ViewStyle>;
  hasHours?: boolean;
  icon?: boolean;
  /** Shows "مانده" before the remaining balance. */
  moneyLabel?: boolean;
  characterLimit?: number;
  balanceFontSize?: number;
  continuousStyle?: StyleProp<ViewStyle>;
  /** With it, a press calls `press` instead of opening the details. */
  isPressable?: boolean;
  press?: () => void;
}

const Small = ({ children, fontFamily = VazirFont.thin }: { children: ReactNode; fontFamily?: string }) => (
  <CustomText color={Colors.lightDark} fontFamily={fontFamily} fontSize={FontSize.xxSmall}>
    {children}
  </CustomText>
);

const Icon = ({ item, continuousStyle }: Pick<Props, 'item' | 'continuousStyle'>) => {
  if (!item.icon) {
    const [name, color] = isDebit(item) ? (['ArrowDown', Colors.shadow] as const) : (['ArrowUp', Colors.gold] as const);
    return <Svg name={name} size={20} color={color} />;
  }
  return (
    <>
      {!item.oneTime && (
        <Svg
          name="ContinuousTransfer"
          size={TRANSACTION_ARROW_SIZE}
          stroke={Colors.lightDark}
          style={continuousStyle}
        />
      )}
      <Svg name={item.icon} size={18} stroke={item.iconColor ?? Colors.lightDark} />
    </>
  );
};

const Title = ({ item, hasHours }: Pick<Props, 'item' | 'hasHours'>) => {
  const time = hasHours ? miladitoShamsi(item.transactionDate, 'HH:mm') : undefined;
  return (
    <View style={styles.titleAndTime}>
      <View style={styles.title}>
        {item.isTavoro && (
          <Svg name={isGift(item) ? 'GiftFill' : 'TavoroTag'} height={12} fill={Colors.button} style={styles.mark} />
        )}
        <CustomText
          textMessage={item.type?.desc}
          fontFamily={isDebit(item) ? VazirFont.thin : VazirFont.medium}
          fontSize={FontSize.xSmall}
          style={styles.shrinks}
        />
      </View>
      {item.titleComponent}
      {time && (
        <View style={styles.time}>
          <Small>ساعت </Small>
          <Small fontFamily={IranSans.regular}>{time}</Small>
        </View>
      )}
    </View>
  );
};

const Balance = ({ item, balanceFontSize }: Pick<Props, 'item' | 'balanceFontSize'>) => {
  const debit = isDebit(item);
  const amount = getMoney(debit ? item.transactionAmountDebit : item.transactionAmountCredit);
  if (!amount) return null;
  const fontFamily = debit ? IranSans.regular : IranSans.demiBold;
  return (
    <>
      <CustomText textMessage={amount} fontFamily={fontFamily} fontSize={balanceFontSize} />
      <CustomText
        textMessage="ریال"
        color={debit ? Colors.lightDark : Colors.dark}
        fontFamily={fontFamily}
        fontSize={FontSize.xSmall}
        style={styles.unit}
      />
    </>
  );
};

const RemainingBalance = ({ item: { balance, leftDescComponent }, moneyLabel }: Pick<Props, 'item' | 'moneyLabel'>) => {
  if (!isAmount(balance)) return leftDescComponent;
  return (
    <>
      {moneyLabel && <Small>مانده </Small>}
      <Small fontFamily={IranSans.regular}>{getMoney(Math.abs(balance)) + (balance < 0 ? ' -' : '')}</Small>
      <Small> ریال</Small>
    </>
  );
};

/** One transaction. The arrow, the font weight and the colour show whether money came in or went out. */
export const MyTransactions = memo(
  ({
    item,
    style,
    hasHours = true,
    icon = true,
    moneyLabel = true,
    characterLimit = 32,
    balanceFontSize = FontSize.xSmall,
    continuousStyle,
    isPressable = false,
    press,
  }: Props) => {
    const permissions = useAppSelector((state) => state.user.permissions);
    const openDetails = hasDetails(item, permissions)
      ? () => navigate('transactionDetails', detailsOf(item))
      : undefined;
    const description = descriptionOf(item, characterLimit);
    return (
      <Row
        icon={
          icon && (
            <View role="img" aria-label={item.iconLabel ?? (isDebit(item) ? 'برداشت' : 'واریز')} style={styles.icon}>
              <Icon item={item} continuousStyle={continuousStyle} />
            </View>
          )
        }
        onPress={isPressable ? press : openDetails}
        style={style}
      >
        <Line end={<Balance item={item} balanceFontSize={balanceFontSize} />}>
          <Title item={item} hasHours={hasHours} />
        </Line>
        <Line end={<RemainingBalance item={item} moneyLabel={moneyLabel} />}>
          {description ? (
            <CustomText
              textMessage={description}
              color={Colors.lightDark}
              fontFamily={isDebit(item) ? VazirFont.thin : VazirFont.medium}
              fontSize={FontSize.xxSmall}
              style={styles.shrinks}
            />
          ) : null}
        </Line>
      </Row>
    );
  },
);

const styles = StyleSheet.create({
  icon: { alignSelf: 'flex-start', alignItems: 'center', minWidth: 20 },
  mark: { marginEnd: INNER_CARD_SPACE.xxxSmall },
  // Beside a long title there is no space for the time, so it wraps.
  titleAndTime: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: INNER_CARD_SPACE.xxSmall,
  },
  title: { flexShrink: 1, flexDirection: 'row', alignItems: 'baseline' },
  shrinks: { flexShrink: 1 },
  time: { flexDirection: 'row', alignItems: 'baseline' },
  unit: { marginStart: INNER_CARD_SPACE.xxxSmall },
});
