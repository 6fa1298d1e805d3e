export { AllCard } from './tab/AllCard';
export { CardDetails } from './page/CardDetails';
export { CreditCardInvoices } from './page/credit/CreditCardInvoices';
