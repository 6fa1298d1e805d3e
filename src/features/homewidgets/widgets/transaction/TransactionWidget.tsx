export const TransactionWidget = () => null;
