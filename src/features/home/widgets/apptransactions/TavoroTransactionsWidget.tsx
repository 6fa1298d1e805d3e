/**
 * Renders nothing, so no transactions appear where this widget is placed.
 */
export const TavoroTransactionsWidget = () => null;
