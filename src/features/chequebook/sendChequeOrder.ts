import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import type { MoneyOrder } from '@/core/net/moneyOrder';
import { sendMoney } from '@/core/net/sendMoney';
import { showToast } from '@/core/toast';

const HOW_TO_CHECK = 'لطفا قبل از تکرار، وضعیت این چک را در «استعلام چک» بررسی نمایید.';

/** Whatever changes a cheque's hands decides who is paid. A success is told with `done` and ends on the menu. */
export const sendChequeOrder = (order: MoneyOrder<unknown>, done: string, closeSheet?: () => void) =>
  sendMoney(order, {
    howToCheck: HOW_TO_CHECK,
    onAnswered: () => {
      closeSheet?.();
      showToast(done, undefined, 'info');
      navigate(ROUTE_NAMES.cheque);
    },
  });
