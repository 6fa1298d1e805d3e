export const GiftWidget = () => null;
