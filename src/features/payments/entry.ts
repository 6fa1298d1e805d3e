export { FinalCheck } from './check/FinalCheck';
export { PaymentReceipt } from './check/PaymentReceipt';
export { BillDirectDebit } from './directdebit/BillDirectDebit';
