import { StyleSheet, View } from 'react-native';
import { CustomText, EmptyScreen, Loading, MyTransactions, type TransactionRow } from '@/components';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { SIXTEEN_X } from '@/theme/sizes';
import { BottomBar } from './BottomBar';
import { DayList } from './DayList';
import { jalaliDay, rangeOf } from './days';
import type { useDays } from './useDays';

const drawRow = ({ item }: { item: TransactionRow }) => <MyTransactions item={item} />;

/** Renders the transactions that `useDays` returns: `<TransactionsListTemplate {...useDays(loadPage, 1)} />`. */
export const TransactionsListTemplate = (statement: ReturnType<typeof useDays<TransactionRow>>) => {
  const range = rangeOf(statement.days);
  return (
    <View style={styles.fills}>
      <DayList
        {...statement}
        loadingMore={false}
        renderItem={drawRow}
        left={SIXTEEN_X.third}
        empty={<EmptyScreen message="تراکنشی برای نمایش وجود ندارد." />}
      />
      {range && (
        <BottomBar>
          <CustomText
            textMessage={`از تاریخ ${jalaliDay(range.oldest)} تا ${jalaliDay(range.newest)}`}
            color={Colors.lightDark}
            fontSize={FontSize.xSmall}
          />
        </BottomBar>
      )}
      {statement.loadingMore && <Loading style={styles.letsThrough} />}
    </View>
  );
};

const styles = StyleSheet.create({
  fills: { flex: 1 },
  // The rows below can be scrolled and pressed while the next page is loading.
  letsThrough: { pointerEvents: 'none' },
});
