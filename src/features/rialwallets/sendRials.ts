import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import type { MoneyOrder } from '@/core/net/moneyOrder';
import { sendMoney } from '@/core/net/sendMoney';
import type { ReceiptRecord } from '@/core/types/receipt';

/**
 * Sends an order that was confirmed in a sheet. If the bank refuses it, the sheet stays open. If the outcome is
 * unknown, the sheet closes, so that the customer sees on the page what has happened before pressing the same button
 * again.
 */
export const sendRials = (order: MoneyOrder<ReceiptRecord>, closeSheets: () => void) =>
  sendMoney(order, {
    opens: ROUTE_NAMES.receipt,
    onAnswered: (transferDetails) => {
      const { status, destination, amount, pureType, type } = transferDetails;
      closeSheets();
      navigate(ROUTE_NAMES.receipt, { status, transferDetails, destination, amount, pureType, type });
    },
    onUnknown: closeSheets,
    howToCheck: 'لطفا قبل از تکرار، تراکنش‌های کیف پول خود را در «ریال دیجیتال» بررسی کنید.',
  });
