/*
 * Shows one deposit's month: a ring drawn from income and spending with the month's name in its
 * middle, the two amounts, and the account number. Without an account number the tile shows a
 * message instead. A press on the tile opens the deposit's details, and a separate button, present
 * only when there are several deposits to choose from, opens the page for choosing one.
 */
import { StyleSheet, View } from 'react-native';
import { CircleSvg, CustomImage, CustomText, EditButton, Press, Svg } from '@/components';
import { eventNames, generatingAnalyticEvent } from '@/core/analytics';
import { WIDGETS_TYPES } from '@/core/constants/widgets';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import type { MonthlyReport } from '@/core/types/widget';
import { getMoney, isAmount } from '@/core/util/money';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize, IranSans, SmallPrint } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { INNER_CARD_SPACE, ROUND, SMALL_WIDGET_HEIGHT } from '@/theme/sizes';
import type { WidgetContent } from '../../frame/WidgetLayout';
import { TileNumber } from '../../tile/TileText';
import { useTileWidth } from '../../tile/useTileWidth';

/**
 * Both looks are `as const` so that the icon names keep their literal types. The income is darker,
 * bolder and larger than the spending.
 */
const CREDIT = {
  label: 'واریز',
  icon: 'ArrowUp',
  iconColor: Colors.gold,
  color: Colors.dark,
  fontFamily: IranSans.demiBold,
  fontSize: FontSize.small,
} as const;

const DEBIT = {
  label: 'برداشت',
  icon: 'ArrowDown',
  iconColor: Colors.shadow,
  color: Colors.lightDark,
  fontFamily: IranSans.regular,
  fontSize: FontSize.xSmall,
} as const;

/** The width of the arrow, the unit and the tile's padding. */
const BESIDE_AMOUNT = 60;

/**
 * A missing amount leaves the number blank, so that it can't be taken for zero, while the arrow
 * and the unit stay. The arrow has a label because it is the only thing that tells income from
 * spending, and a screen reader can't see it.
 */
const Sum = ({ amount, look }: { amount?: number | null; look: typeof CREDIT | typeof DEBIT }) => {
  const { label, icon, iconColor, color, fontFamily, fontSize } = look;
  return (
    <View style={Common.rowDirection}>
      <View role="img" aria-label={label}>
        <Svg name={icon} size={16} color={iconColor} />
      </View>
      <View style={styles.amount}>
        <TileNumber
          text={isAmount(amount) ? getMoney(amount) : ''}
          beside={BESIDE_AMOUNT}
          {...{ color, fontFamily, fontSize }}
        />
        <CustomText {...SmallPrint} textMessage="ریال" color={color} customFontSizeRatio={1} />
      </View>
    </View>
  );
};

/**
 * The ring and the two sums take the same amounts, so they can't disagree. The month's name is
 * laid over the whole ring and centred there, which keeps it in the middle whatever its length.
 */
const Month = ({ accountNumber, creditAmount, debitAmount, month }: MonthlyReport) => (
  <>
    <View style={styles.ring}>
      <CircleSvg radius={30} size={80} strokeWidth={7} {...{ creditAmount, debitAmount }} />
      <CustomText
        textMessage={month?.label}
        color={Colors.secondary}
        fontSize={FontSize.xSmall}
        customFontSizeRatio={1}
        style={[StyleSheet.absoluteFill, styles.centre]}
      />
    </View>
    <View>
      <Sum amount={creditAmount} look={CREDIT} />
      <Sum amount={debitAmount} look={DEBIT} />
    </View>
    <CustomText
      textMessage={accountNumber ?? ''}
      color={Colors.lightDark}
      fontFamily={IranSans.regular}
      fontSize={FontSize.xxSmall}
    />
  </>
);

/**
 * Takes the place of the whole content of the tile but stays inside its `Press`, so it can be
 * pressed too.
 */
const NoDeposit = () => (
  <View style={[styles.centre, styles.empty]}>
    <CustomImage source={Images.emptyReport} width={80} height={64} />
    <CustomText
      textMessage="گزارشی برای نمایش وجود ندارد"
      color={Colors.lightDark}
      thin
      fontSize={FontSize.xxSmall}
      centred
    />
  </View>
);

/**
 * It needs nothing from the component, so it stands outside and isn't made anew at each render.
 */
const edit = () => {
  navigate(ROUTE_NAMES.sortEachWidget, { widgetName: WIDGETS_TYPES.REPORT });
  generatingAnalyticEvent(eventNames.widgetReportEdit);
};

export const ReportWidgetTemplate = ({ data, details }: WidgetContent<MonthlyReport>) => {
  // The account number alone decides between the report and the empty state. Amounts without it
  // are not shown.
  const { accountNumber } = data;
  // The width comes from a hook and is therefore set at render, while the height is fixed in the
  // styles.
  const width = useTileWidth();
  // Without an account number there is no page to open, but the press is logged all the same.
  const open = () => {
    if (accountNumber) navigate(ROUTE_NAMES.depositDetail, { accountNumber });
    generatingAnalyticEvent(eventNames.widgetReport);
  };
  // The edit button lies beside the tile's `Press`, not inside it, and is placed over its corner,
  // so pressing it doesn't open the details as well. It appears from a `total` of 2; a missing
  // total counts as 0.
  return (
    <View>
      <Press onPress={open} style={[styles.tile, { width }]}>
        {accountNumber ? <Month {...data} /> : <NoDeposit />}
      </Press>
      {(details?.total ?? 0) > 1 && (
        <Press onPress={edit} aria-label="انتخاب سپرده برای گزارش" style={styles.dots}>
          <EditButton />
        </Press>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  tile: {
    ...Common.shadow,
    justifyContent: 'space-between',
    height: SMALL_WIDGET_HEIGHT,
    paddingHorizontal: INNER_CARD_SPACE.large,
    paddingTop: INNER_CARD_SPACE.xxSmall,
    paddingBottom: INNER_CARD_SPACE.xSmall,
    borderRadius: ROUND.medium,
    backgroundColor: Colors.light,
  },
  ring: { alignSelf: 'center' },
  centre: { alignItems: 'center', justifyContent: 'center' },
  amount: { flexDirection: 'row', alignItems: 'baseline', gap: INNER_CARD_SPACE.xxxSmall },
  empty: { flex: 1, gap: INNER_CARD_SPACE.xSmall },
  dots: { position: 'absolute', bottom: 0, end: 0, padding: INNER_CARD_SPACE.large, paddingBottom: 14 },
});
