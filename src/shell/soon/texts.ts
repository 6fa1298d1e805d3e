/**
 * Shared by the placeholder screen and the placeholder tab.
 */
export const COMING = 'این بخش به‌زودی آماده می‌شود.';
