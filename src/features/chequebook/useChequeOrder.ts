import { useIsMounted } from '@/core/hooks/useIsMounted';
import { returnTo } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import type { MoneyOrder } from '@/core/net/moneyOrder';
import { sendMoney } from '@/core/net/sendMoney';
import { showToast } from '@/core/toast';

/** Names the cheque, whose number the customer needs there: after a reload its page is gone. */
const howToCheck = (sayadId: string) => `لطفا قبل از تکرار، وضعیت چک ${sayadId} را در «استعلام چک» بررسی کنید.`;

/**
 * Sends an order that changes who holds a cheque, and so who is paid. After a success the message `done` is shown and
 * the menu opens. The menu opens after a lost answer too: what the pages show of the cheque may be outdated, and from
 * the menu it can be looked up again.
 */
export function useChequeOrder(sayadId: string) {
  const isMounted = useIsMounted();
  return (order: MoneyOrder<unknown>, done: string, closeSheet?: () => void) => {
    const leave = () => {
      closeSheet?.();
      returnTo(ROUTE_NAMES.cheque);
    };
    return sendMoney(order, {
      howToCheck: howToCheck(sayadId),
      onAnswered: () => {
        showToast(done, undefined, 'info');
        leave();
      },
      // After a long absence the form is closed already.
      onUnknown: () => {
        if (isMounted.current) leave();
      },
    });
  };
}
