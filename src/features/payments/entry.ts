export { Bill } from './bill/Bill';
export { BillPayment } from './bill/BillPayment';
export { FinalCheck } from './check/FinalCheck';
export { PaymentReceipt } from './check/PaymentReceipt';
export { BillDirectDebit } from './directdebit/BillDirectDebit';
export { PackageCharge } from './package/PackageCharge';
export { TopUp } from './topup/TopUp';
