/*
 * Draws the bar above the choice of a source and a destination, with an icon button at each end.
 * One opens the automatic transfers; the other opens the history and then reports that to
 * analytics.
 */
import { BarRow, BarTitle, Button, GreenHeader } from '@/components';
import { eventNames, generatingAnalyticEvent } from '@/core/analytics';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { Colors } from '@/theme/colors';

/**
 * Both handlers need nothing from the component, so they stay the same functions on each render.
 */
const openAutomaticTransfers = () => navigate(ROUTE_NAMES.autoTransferList);

const openHistory = () => {
  navigate(ROUTE_NAMES.tavoroTransactions);
  generatingAnalyticEvent(eventNames.tavoroTransactionsHistory);
};

export const TransferHeader = () => (
  <GreenHeader>
    <BarRow
      start={
        <Button
          type="ICON"
          icon="Calender"
          color={Colors.light}
          onPress={openAutomaticTransfers}
          accessibilityLabel="انتقال‌های خودکار"
        />
      }
      end={
        <Button
          type="ICON"
          icon="History"
          color={Colors.light}
          onPress={openHistory}
          accessibilityLabel="تاریخچه انتقال‌ها"
        />
      }
    >
      <BarTitle title="انتخاب مبدأ و مقصد" />
    </BarRow>
  </GreenHeader>
);
