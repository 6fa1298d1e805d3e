export { ContactsApi, PaymentApi, type OpenedDeposit } from './api';
export {
  billPayload,
  openDepositPayload,
  ownLoanPayload,
  packagePayload,
  thirdPartyLoanPayload,
  topUpPayload,
} from './check/payloads';
export { PAYMENT_TYPE } from './constants';
export type { PaymentPayload, SavedContact } from './types';
