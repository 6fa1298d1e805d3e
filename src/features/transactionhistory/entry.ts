export { TavoroTransactions } from './history/TavoroTransactions';
export { TransactionDetails } from './details/TransactionDetails';
export { ReceiptScreen } from './receipt/ReceiptScreen';
