import { lazyScreen } from '@/core/navigation/lazyScreen';

export { ContactsApi, PaymentApi, type OpenedDeposit } from './api';
export {
  billPayload,
  openDepositPayload,
  ownLoanPayload,
  packagePayload,
  thirdPartyLoanPayload,
  topUpPayload,
} from './check/payloads';
export { cleanNumber } from './cleanNumber';
export { PAYMENT_TYPE } from './constants';
export { NumberField } from './mobile/NumberField';
export { OperatorImage } from './mobile/OperatorImage';
export { UserPhoneNumber } from './mobile/UserPhoneNumber';
export type { PaymentPayload, SavedContact } from './types';

export const FrequentlyNumbers = lazyScreen(() => import('./saved/FrequentlyNumbers'));
