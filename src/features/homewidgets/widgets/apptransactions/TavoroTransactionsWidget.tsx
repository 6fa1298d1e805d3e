export const TavoroTransactionsWidget = () => null;
