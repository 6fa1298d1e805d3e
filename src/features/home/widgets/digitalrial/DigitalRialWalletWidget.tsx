/**
 * Renders nothing and reads no data; the result is null.
 */
export const DigitalRialWalletWidget = () => null;
