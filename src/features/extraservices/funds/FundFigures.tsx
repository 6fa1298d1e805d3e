/*
 * Shows the worth of the customer's units, the fund's prices and the number of units, from two
 * loads that finish or fail independently: stats gives the prices, licences the units. Each figure
 * therefore has its own state of loading, unknown or known, and the worth needs both loads. One
 * button repeats whatever has failed.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BarLine, CustomText, DashDivider, GrayButton, MoneyUnit } from '@/components';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans, SmallPrint } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import type { FundState } from './useFund';

/** Stands for a name and its figure. */
const DetailsSkeleton = () => (
  <BarLine start={[90, FontSize.xSmall]} end={[120, FontSize.xSmall]} style={styles.line} />
);

const Line = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={styles.line}>
    <CustomText {...SmallPrint} textMessage={name} style={styles.name} />
    {children}
  </View>
);

/**
 * The value is written from left to right, so that the parts of a date or a number keep their
 * order in the Persian layout.
 */
const Plain = ({ name, value }: { name: string; value: string }) => (
  <Line name={name}>
    <CustomText textMessage={value} fontFamily={IranSans.medium} writingDirection="ltr" />
  </Line>
);

const Unknown = () => <CustomText textMessage="نامشخص" color={Colors.lightDark} />;

/**
 * A price of 0 counts as unknown, just like null or undefined, since no unit can be shown as
 * costing nothing.
 */
const Price = ({ name, rials }: { name: string; rials?: number | null }) => (
  <Line name={name}>{rials ? <MoneyUnit money={rials} moneyFontFamily={IranSans.medium} /> : <Unknown />}</Line>
);

/** What the customer's units are worth, and the fund's prices. */
export const FundFigures = ({ stats, licences }: Pick<FundState, 'stats' | 'licences'>) => {
  // The empty object lets the prices be read before the stats have arrived; they are then
  // undefined and drawn as unknown or as a skeleton.
  const { calcDate, purchaseNav, saleNav } = stats.data ?? {};
  // Only the first licence counts, both here and in the fields for redeeming.
  const licence = licences.data?.[0];
  // A licence without its number of units doesn't mean that the customer owns none.
  const units = licence ? Number(licence.fundUnit ?? NaN) : 0;
  // A load that is being repeated is left out, so the button disappears during the retry and can't
  // start the same load twice. A load that succeeded isn't repeated.
  const failures = [stats, licences].filter(({ failed, loading }) => failed && !loading);

  // The order of the checks matters. Zero units is an answer only once the licences are there;
  // after that, a 0 or NaN in units means that the number isn't known. Otherwise the worth is
  // rounded to whole rials: 3 units at 1,000,250.5 give 3,000,751.5, shown as 3,000,752.
  const worth = () => {
    // Not while loading or after a failure, when it isn't known whether the customer owns units.
    if (licences.data && units === 0)
      return <CustomText textMessage="شما هنوز هیچ واحدی خریداری نکرده‌اید." fontSize={FontSize.xSmall} />;
    if (!units || !saleNav)
      return stats.loading || licences.loading ? <BarLine start={[120, FontSize.large]} /> : <Unknown />;
    return <MoneyUnit money={Math.round(units * saleNav)} moneyColor={Colors.primary} moneyFontSize={FontSize.large} />;
  };

  // The skeletons stand only where there is no data yet, so figures already shown stay in place
  // during a reload.
  return (
    <View style={styles.figures}>
      <View style={[styles.line, styles.worth]}>
        <CustomText textMessage="ارزش دارایی‌ها" />
        {worth()}
      </View>
      <DashDivider />
      {stats.loading && !stats.data ? (
        [1, 2, 3].map((line) => <DetailsSkeleton key={line} />)
      ) : (
        <>
          {!!calcDate && <Plain name="تاریخ آخرین NAV" value={calcDate} />}
          <Price name="قیمت صدور هر واحد" rials={purchaseNav} />
          <Price name="قیمت ابطال هر واحد (خالص ارزش روز)" rials={saleNav} />
        </>
      )}
      {licences.loading && !licences.data && <DetailsSkeleton />}
      {licence && !Number.isNaN(units) && <Plain name="واحدهای معتبر شما" value={String(units)} />}
      {failures.length > 0 && (
        <GrayButton label="تلاش مجدد" onPress={() => Promise.all(failures.map(({ reload }) => reload()))} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  figures: { gap: INNER_CARD_SPACE.xSmall, paddingBottom: INNER_CARD_SPACE.medium },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: INNER_CARD_SPACE.xSmall,
    minHeight: 22,
  },
  worth: { flexWrap: 'wrap', minHeight: 32 },
  name: { flexShrink: 1 },
});
