/**
 * Returns the props of a view that takes no touches and clicks for its first `ms` in front. An impatient second tap was
 * meant for what was there before, and would press whatever lies at the same place now, perhaps a button that pays. Keys
 * and screen readers aren't held up, since they press only what they have found.
 */
export type UseUnseen = (ms: number) => object;
