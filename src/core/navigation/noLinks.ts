/**
 * The `linking` of every `NavigationContainer`. Without it the navigator computes a web address for every screen, by
 * code that browser builds leave out (`NEVER_USED` in `metro.config.js`). The bank's links are opened by `followLinks`.
 */
export const NO_LINKS = { enabled: false, prefixes: [] };
