/**
 * Renders nothing: the component is a function that returns null.
 */
export const TransactionWidget = () => null;
