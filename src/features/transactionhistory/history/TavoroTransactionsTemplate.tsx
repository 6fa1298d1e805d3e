/*
 * Lays out the history page from the result of `useHistory`: the strip of types, the list of days,
 * the filter bar and the form. The strip and the form both send their values to `onFilter`, and
 * the bar opens the form through a ref. Clearing the filter, from the bar or from the empty list,
 * goes through `reset`.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText, EmptyScreen, GrayButton, GreenHeader, MyTavoroTransactions } from '@/components';
import { Colors } from '@/theme/colors';
import { Images } from '@/theme/images';
import { SIXTEEN_X, SPACE_AROUND } from '@/theme/sizes';
import { FilterBarDisplay } from '../filter/FilterBarDisplay';
import { Filtering, type FilteringHandle } from '../filter/Filtering';
import { DayList } from '../statement/DayList';
import { TransferTypeFilter } from './TransferTypeFilter';
import type { useHistory } from './useHistory';

const TITLE = 'تراکنش‌های تاورویی';

/**
 * Shown when a filter is active and the list is empty, so it offers a way back to the unfiltered
 * history.
 */
const NothingFound = ({ onReset }: { onReset: () => void }) => (
  <View style={styles.nothingFound}>
    <CustomText textMessage="تراکنشی با این فیلتر پیدا نشد." color={Colors.lightDark} />
    <GrayButton label="پاک کردن فیلتر و تلاش مجدد" onPress={onReset} style={styles.reset} />
  </View>
);

const NothingYet = () => (
  <EmptyScreen
    source={Images.emptyTransaction}
    width={106}
    height={106}
    hasLottie={false}
    message="تراکنشی برای نمایش وجود ندارد."
  />
);

/**
 * Takes all it shows from the hook's result and calls no data hook itself, so it can be drawn with
 * any object of that shape.
 */
export const TavoroTransactionsTemplate = (history: ReturnType<typeof useHistory>) => {
  const { list, hasControls, hasKinds, enabledFilter, kind, filterData, filteringMessage, onFilter, reset } = history;
  // The form is mounted even while the bar is hidden, so the ref is already set when the bar's
  // icon is pressed.
  const sheet = useRef<FilteringHandle>(null);
  // `refresh` has to follow the spread of `list`, whose own `refresh` it replaces. With a filter,
  // refreshing thus clears the filter; without one, `reset` calls the list's own `refresh`.
  return (
    <View style={styles.page}>
      <GreenHeader headerTitle={TITLE} hasBack />
      {hasKinds && <TransferTypeFilter selected={kind} onPress={(type) => onFilter({ type })} />}
      <DayList
        {...list}
        refresh={reset}
        renderItem={({ item }) => <MyTavoroTransactions item={item} />}
        left={SIXTEEN_X.third}
        empty={enabledFilter ? <NothingFound onReset={reset} /> : <NothingYet />}
      />
      {hasControls && (
        <FilterBarDisplay
          enabledFilter={enabledFilter}
          filterMessage={filteringMessage}
          onFilterIconPress={() => sheet.current?.present()}
          onClose={reset}
        />
      )}
      <Filtering ref={sheet} subtitle={TITLE} filterData={filterData} onFilter={onFilter} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  nothingFound: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SPACE_AROUND.medium },
  reset: { minWidth: '60%', paddingHorizontal: SPACE_AROUND.medium },
});
