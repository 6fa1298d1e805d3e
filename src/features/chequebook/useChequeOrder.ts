import { useIsMounted } from '@/core/hooks/useIsMounted';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import type { MoneyOrder } from '@/core/net/moneyOrder';
import { sendMoney } from '@/core/net/sendMoney';
import { showToast } from '@/core/toast';

const HOW_TO_CHECK = 'لطفا قبل از تکرار، وضعیت این چک را در «استعلام چک» بررسی نمایید.';

/**
 * Whatever changes a cheque's hands decides who is paid. A success is told with `done` and ends on the menu. So does a
 * lost answer: what the pages say of the cheque may no longer be so, and its inquiry stands in the menu.
 */
export function useChequeOrder() {
  const isMounted = useIsMounted();
  return async (order: MoneyOrder<unknown>, done: string, closeSheet?: () => void) => {
    const leave = () => {
      closeSheet?.();
      navigate(ROUTE_NAMES.cheque);
    };
    const { outcome } = await sendMoney(order, {
      howToCheck: HOW_TO_CHECK,
      onAnswered: () => {
        showToast(done, undefined, 'info');
        leave();
      },
    });
    // Also from under a page that a notification has opened meanwhile: its Back would lead to the filled form.
    if (outcome === 'unknown' && isMounted.current) leave();
  };
}
