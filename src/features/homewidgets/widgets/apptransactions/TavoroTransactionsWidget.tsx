import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText, Divider, EmptyWidgets, MyTavoroTransactions, MyTransactionsSkeleton, Press } from '@/components';
import { eventNames, generatingAnalyticEvent } from '@/core/analytics';
import { WIDGETS_TYPES } from '@/core/constants/widgets';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import type { InAppTransferRow } from '@/core/types/transaction';
import { recordsIn } from '@/core/util/records';
import { Common } from '@/theme/common';
import { FontSize, SmallPrint } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { INNER_CARD_SPACE, SIXTEEN_X } from '@/theme/sizes';
import { WidgetLayout, type WidgetContent } from '../../frame/WidgetLayout';

const SKELETON_ROWS = 5;

const openHistory = () => {
  navigate(ROUTE_NAMES.tavoroTransactions);
  generatingAnalyticEvent(eventNames.widgetTavoroTransaction);
};

const TavoroTransactionsWidgetTemplate = ({ data }: WidgetContent<{ transactions: InAppTransferRow[] }>) => (
  <View style={[Common.cardContainer, styles.card]}>
    {recordsIn(data.transactions).map((row, index) => (
      <Fragment key={`${row.receiptReference} ${index}`}>
        {index > 0 && <Divider left={SIXTEEN_X.second} style={styles.divider} />}
        <MyTavoroTransactions item={row} type="widget" />
      </Fragment>
    ))}
    <Press onPress={openHistory} style={styles.link}>
      <CustomText {...SmallPrint} textMessage="مشاهده تراکنش‌های تاورویی" />
    </Press>
  </View>
);

const TavoroTransactionsSkeleton = () => (
  <View style={[Common.cardContainer, styles.waiting]}>
    {Array.from({ length: SKELETON_ROWS }, (_, index) => (
      <MyTransactionsSkeleton key={index} amountSize={FontSize.small} />
    ))}
  </View>
);

const Empty = () => (
  <EmptyWidgets imageSource={Images.emptyTavoro} emptyMessage="تراکنش ها" description="تراکنشی برای نمایش وجود ندارد" />
);

/** The latest payments that were made in the app. */
export const TavoroTransactionsWidget = () => (
  <WidgetLayout
    type={WIDGETS_TYPES.APP_TRANSACTIONS}
    Content={TavoroTransactionsWidgetTemplate}
    Skeleton={TavoroTransactionsSkeleton}
    Empty={Empty}
  />
);

const styles = StyleSheet.create({
  // The rows have their own space at the end.
  card: { paddingEnd: 0, paddingBottom: 0 },
  waiting: { paddingHorizontal: 0, paddingBottom: INNER_CARD_SPACE.large },
  divider: { marginVertical: INNER_CARD_SPACE.medium },
  link: { marginTop: INNER_CARD_SPACE.xxSmall, paddingVertical: INNER_CARD_SPACE.xSmall },
});
