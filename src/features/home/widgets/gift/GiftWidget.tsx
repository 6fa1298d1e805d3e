/**
 * Returns null and has no link to the gift screens.
 */
export const GiftWidget = () => null;
