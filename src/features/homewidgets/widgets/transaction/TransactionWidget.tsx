import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  CustomText,
  Divider,
  EditButton,
  EmptyWidgets,
  MyTransactions,
  MyTransactionsSkeleton,
  Press,
} from '@/components';
import { eventNames, generatingAnalyticEvent } from '@/core/analytics';
import { WIDGETS_TYPES } from '@/core/constants/widgets';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { useAppDispatch, useAppSelector } from '@/core/statestore/store';
import { getTransactionWidgetsData } from '@/core/statestore/transaction/actions';
import type { TransactionWidgetData } from '@/core/types/transaction';
import type { WidgetDefaultConfig } from '@/core/types/widget';
import { recordsIn } from '@/core/util/records';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize, SmallPrint } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { INNER_CARD_SPACE, ROUND, SIXTEEN_X } from '@/theme/sizes';
import { WidgetLayout, type WidgetContent } from '../../frame/WidgetLayout';

const SKELETON_ROWS = 5;
const FOOTER = 36;

const openStatement = (accountNumber: string) => {
  navigate(ROUTE_NAMES.depositDetail, { accountNumber });
  generatingAnalyticEvent(eventNames.widgetTransaction);
};

const edit = () => {
  navigate(ROUTE_NAMES.sortEachWidget, { widgetName: WIDGETS_TYPES.TRANSACTION });
  generatingAnalyticEvent(eventNames.widgetTransactionEdit);
};

const Dots = () => {
  const total = useAppSelector((state) => state.widgets.details.transaction?.total ?? 0);
  return (
    total > 1 && <EditButton isButton onPress={edit} accessibilityLabel="انتخاب سپرده برای گردش" style={styles.dots} />
  );
};

const TransactionWidgetContent = ({ data, details }: WidgetContent<TransactionWidgetData>) => {
  const { accountNumber, transactions } = data;
  return (
    <View style={styles.card}>
      {recordsIn(transactions).map((row, index) => (
        <Fragment key={`${row.transactionDate} ${index}`}>
          {index > 0 && <Divider left={SIXTEEN_X.third} />}
          <MyTransactions item={row} balanceFontSize={FontSize.small} style={styles.row} />
        </Fragment>
      ))}
      <View style={styles.footer}>
        {!!accountNumber && !!details?.total && (
          <Press onPress={() => openStatement(accountNumber)} style={styles.link}>
            <CustomText {...SmallPrint} textMessage={`صورتحساب سپرده‌ی ${accountNumber}`} />
          </Press>
        )}
        <Dots />
      </View>
    </View>
  );
};

const TransactionSkeleton = () => (
  <View style={[styles.card, styles.waiting]}>
    {Array.from({ length: SKELETON_ROWS }, (_, index) => (
      <MyTransactionsSkeleton key={index} amountSize={FontSize.small} />
    ))}
  </View>
);

/** The three dots stay, since another deposit may have transactions. */
const Empty = ({ defaultConfig }: { defaultConfig?: WidgetDefaultConfig }) => (
  <View>
    <EmptyWidgets
      imageSource={Images.emptyTransaction}
      width={53}
      height={53}
      emptyMessage={defaultConfig?.emptyMessage}
    />
    <View style={[styles.footer, styles.over]}>
      <Dots />
    </View>
  </View>
);

/** The latest transactions of the deposit that the customer has chosen. */
export const TransactionWidget = () => {
  const dispatch = useAppDispatch();
  return (
    <WidgetLayout
      type={WIDGETS_TYPES.TRANSACTION}
      Content={TransactionWidgetContent}
      Skeleton={TransactionSkeleton}
      Empty={Empty}
      saved={useAppSelector((state) => state.transaction.data)}
      dropSaved={() => dispatch(getTransactionWidgetsData(null))}
    />
  );
};

const styles = StyleSheet.create({
  card: { ...Common.shadow, backgroundColor: Colors.light, borderRadius: ROUND.medium },
  waiting: { paddingBottom: FOOTER },
  // A background would cover the card's rounded corners.
  row: { backgroundColor: 'transparent' },
  footer: { flexDirection: 'row', alignItems: 'center', minHeight: FOOTER, paddingHorizontal: INNER_CARD_SPACE.large },
  link: { flexShrink: 1, paddingVertical: INNER_CARD_SPACE.xSmall },
  dots: { marginStart: 'auto' },
  over: { position: 'absolute', bottom: 0, end: 0 },
});
