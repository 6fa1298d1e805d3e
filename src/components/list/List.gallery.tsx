/*
 * Shows the lists and their headers in various states, filled with made-up payments. The rows are
 * computed from their ids, so the same id gives the same payment wherever it appears. `statement`
 * groups them into days, and the stateful examples load, refresh, remove or count on top of that
 * data, with timers in place of a server.
 */
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { MoneyUnit } from '@/components/money/MoneyUnit';
import { CustomText } from '@/components/text/CustomText';
import { usePages } from '@/core/hooks/usePages';
import { miladitoShamsi } from '@/core/util/dates';
import { Colors } from '@/theme/colors';
import { IranSans, SmallPrint } from '@/theme/fonts';
import { INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';
import { FlatList, FlatListHeader, FlatListHeaderSkeleton } from '.';
import type { Section } from './sections';

interface Payment {
  id: number;
  title: string;
  amount: number;
}

const TITLES = ['خرید', 'واریز حقوق', 'پرداخت قبض', 'انتقال به مادر', 'کارمزد انتقال'];

/**
 * The remainders spread the amounts without randomness: id 0 gives 50,000 and id 1 gives 7919 *
 * 10,000 + 50,000 = 79,240,000.
 */
const payment = (id: number): Payment => ({
  id,
  title: TITLES[id % TITLES.length] ?? '',
  amount: ((id * 7919) % 9000) * 10_000 + 50_000,
});

/**
 * A fraction, so that the days differ in length while every three of them hold 50 rows.
 */
const PER_DAY = 50 / 3;

/** Example transactions, the newest day first. */
const statement = (days: number, from = 0): Section<Payment>[] =>
  Array.from({ length: days }, (_, index) => {
    const day = from + index;
    // Rounding the running total, not each day's share, keeps the ids gapless: days 0, 1 and 2
    // start at 0, 17 and 33 and have 17, 16 and 17 rows.
    const first = Math.round(day * PER_DAY);
    return {
      title: new Date(Date.UTC(2026, 5, 20) - day * 86_400_000).toISOString().slice(0, 10),
      data: Array.from({ length: Math.round((day + 1) * PER_DAY) - first }, (__, row) => payment(first + row)),
    };
  });

/**
 * Inside a card the row drops its start and vertical padding, because the card and its dividers
 * already give that space. The end padding stays, as the card has none.
 */
const Row = ({ item, inCard = false }: { item: Payment; inCard?: boolean }) => (
  <View
    style={{
      flexDirection: 'row',
      justifyContent: 'space-between',
      backgroundColor: Colors.light,
      paddingEnd: INNER_CARD_SPACE.large,
      paddingStart: inCard ? 0 : INNER_CARD_SPACE.large,
      paddingVertical: inCard ? 0 : INNER_CARD_SPACE.medium,
    }}
  >
    <View>
      <CustomText textMessage={item.title} />
      <CustomText {...SmallPrint} textMessage={`شماره ${item.id}`} color={Colors.lightDark} />
    </View>
    <MoneyUnit money={item.amount} moneyFontFamily={IranSans.regular} />
  </View>
);

/**
 * `CommonList` passes only the item and its index, so `inCard` has to be fixed here.
 */
const CardRow = ({ item }: { item: Payment }) => <Row item={item} inCard />;

const DayHeader = ({ section }: { section: Section<Payment> }) => (
  <FlatListHeader isSectionList title={miladitoShamsi(section.title, 'dddd jD jMMMM jYYYY')} />
);

const renderRow = ({ item }: { item: Payment }) => <Row item={item} />;

/**
 * 300 days with 5,000 rows in total, made once when the module loads.
 */
const YEAR = statement(300);

/**
 * Only the first three of the day's 17 payments.
 */
const FIRST_PAGE = statement(1).map((day): Section<Payment> => ({ ...day, data: day.data.slice(0, 3) }));

/** Loads pages of three days, as the bank's lists do. The first page doesn't fill the screen. */
const Pages = () => {
  const [days, setDays] = useState(FIRST_PAGE);
  // Counts the calls of `load`, shown above the list beside the number of days, so that needless
  // requests become visible.
  const [asked, setAsked] = useState(0);
  const [refreshing, setRefreshing] = useState(false);
  const load = useCallback(async () => {
    setAsked((times) => times + 1);
    await new Promise<void>((done) => setTimeout(done, 300));
    // The next days start from the length at the time of the update, not at the time of the call.
    // After the first page that is 1, so days 1 to 3 follow. This also lets `load` keep one
    // identity without dependencies.
    setDays((before) => [...before, ...statement(3, before.length)]);
  }, []);
  const refresh = () => {
    setRefreshing(true);
    setTimeout(() => {
      // Replaces everything with days 0 to 2, so loading goes on from day 3.
      setDays(statement(3));
      setRefreshing(false);
    }, 300);
  };
  return (
    <View style={{ flex: 1 }}>
      <CustomText textMessage={`${asked} صفحه، ${days.length} روز`} style={{ padding: SPACE_AROUND.medium }} />
      <FlatList.SectionList
        data={days}
        renderItem={renderRow}
        renderSectionHeader={DayHeader}
        left={SPACE_AROUND.medium}
        customkey="id-title"
        stickySectionHeadersEnabled
        onEndReached={load}
        refreshing={refreshing}
        onRefresh={refresh}
      />
    </View>
  );
};

const Devices = () => {
  // Kept in state so that `terminate` can take a row out by its id.
  const [devices, setDevices] = useState([0, 1, 2, 3].map(payment));
  return (
    <FlatList.SwipeList
      data={devices}
      Items={Row}
      left={SPACE_AROUND.medium}
      currentIndex={0}
      terminate={(id) => setDevices((before) => before.filter((device) => device.id !== id))}
      ListHeaderComponent={<FlatListHeader title="دستگاه‌ها" marginLeft={0} style={{ marginBottom: 0 }} />}
    />
  );
};

const Chosen = () => {
  // Counts presses on the edit button; the title shows the number from the first press on.
  const [open, setOpen] = useState(0);
  return (
    <FlatList.CommonList
      data={[0, 1, 2].map(payment)}
      itemTemplate={CardRow}
      left={0}
      ListHeaderComponent={
        <FlatListHeader
          title={`پرداخت‌های منتخب${open ? ` (${open})` : ''}`}
          hasSecondSection
          hasEditButton
          onEditPress={() => setOpen(open + 1)}
        />
      }
    />
  );
};

/**
 * Page 0 has the ids 0 and 1. Page 14, with 28 and 29, is the first to report that no more follow.
 */
const twoRowsAPage = async (page: number) => {
  await new Promise<void>((resume) => setTimeout(resume, 30));
  return { rows: [payment(2 * page), payment(2 * page + 1)], hasMoreData: page < 14 };
};

/**
 * Two rows are far too short for the 400 points of height, so a single page can't fill the list.
 */
const ShortPages = () => {
  const { rows, loadMore, refreshing, refresh } = usePages(twoRowsAPage);
  return (
    <View style={{ height: 400 }}>
      <FlatList.SimpleList
        data={rows}
        renderItem={renderRow}
        onEndReached={loadMore}
        refreshing={refreshing}
        onRefresh={refresh}
      />
    </View>
  );
};

/**
 * Maps the name of each example to a component that draws it.
 */
export const states = {
  'card with a header': Chosen,
  'card without a header': () => <FlatList.CommonList data={[3, 4].map(payment)} itemTemplate={CardRow} left={0} />,
  'more to press': () => (
    <FlatList.CommonList
      data={[payment(5)]}
      itemTemplate={CardRow}
      ListHeaderComponent={
        <FlatListHeader
          title="سایر پرداخت‌ها"
          hasSecondSection
          secondTitle="همه"
          hasIcon
          iconName="ArrowLeft"
          onPress={() => undefined}
        />
      }
    />
  ),
  'on its way': () => (
    <View
      style={{ backgroundColor: Colors.light, paddingStart: INNER_CARD_SPACE.large, borderRadius: 14, height: 100 }}
    >
      <FlatListHeaderSkeleton />
    </View>
  ),
  simple: () => <FlatList.SimpleList data={[0, 1, 2].map(payment)} renderItem={renderRow} left={SPACE_AROUND.medium} />,
  empty: () => (
    <FlatList.SimpleList
      data={[]}
      renderItem={renderRow}
      ListEmptyComponent={<CustomText textMessage="چیزی نیست" style={{ padding: 16 }} />}
    />
  ),
  swipe: Devices,
  // The list gets a bounded height, so that it scrolls by itself and has an end to reach.
  pages: () => (
    <View style={{ height: 560, flexGrow: 1 }}>
      <Pages />
    </View>
  ),
  'short pages': ShortPages,
  year: () => (
    <View style={{ height: 400, flexGrow: 1 }}>
      <FlatList.SectionList
        data={YEAR}
        renderItem={renderRow}
        renderSectionHeader={DayHeader}
        left={SPACE_AROUND.medium}
        stickySectionHeadersEnabled
      />
    </View>
  ),
};
