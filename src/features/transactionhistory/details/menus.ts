import { TourGuideElements, type ActionItem } from '@/components';
import { TRANSACTIONS_DETAILS_TYPE } from '@/core/constants/transactions';
import type { ValueOf } from '@/core/constants/valueOf';

type ActionType = ValueOf<typeof TRANSACTIONS_DETAILS_TYPE>;

const { viewReceipt, repeatTransaction, receivePdf } = TRANSACTIONS_DETAILS_TYPE;
const tour = TourGuideElements.transactionDetails;

const MENUS: readonly (ActionItem & { actionType: ActionType })[] = [
  { title: 'مشاهده رسید', icon: 'receipt', actionType: viewReceipt, tourGuideElementName: tour.receipt },
  { title: 'تکرار تراکنش', icon: 'Repeat', actionType: repeatTransaction, tourGuideElementName: tour.repeat },
  { title: 'دریافت PDF', icon: 'Pdf', actionType: receivePdf, tourGuideElementName: tour.pdf },
];

/** The actions that the bank offers, in its order, without those that the app has no handler for. */
export const configMethods = (
  offered: readonly string[] | null | undefined,
  handlers: Record<ActionType, (() => unknown) | undefined>,
) =>
  [...new Set(offered)].flatMap((code) => {
    const item = MENUS.find(({ actionType }) => actionType === code);
    const method = item && handlers[item.actionType];
    return method ? [{ ...item, method: () => void method() }] : [];
  });
