import { lazyScreen } from '@/core/navigation/lazyScreen';

export { PaymentApi, type OpenedDeposit } from './api';
export { openDepositPayload, ownLoanPayload, thirdPartyLoanPayload, topUpPayload } from './check/payloads';
export { PAYMENT_TYPE } from './constants';
export { NumberField } from './mobile/NumberField';
export { OperatorImage } from './mobile/OperatorImage';
export type { SavedContact } from './types';

export const FrequentlyNumbers = lazyScreen(() => import('./saved/FrequentlyNumbers'));
