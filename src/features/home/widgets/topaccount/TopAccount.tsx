/**
 * Returns null and reads no account from the store.
 */
export const TopAccount = () => null;
