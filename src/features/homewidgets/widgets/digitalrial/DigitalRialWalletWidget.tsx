export const DigitalRialWalletWidget = () => null;
