/**
 * Renders nothing: no hooks, no props, just a null result.
 */
export const LoanWidget = () => null;
