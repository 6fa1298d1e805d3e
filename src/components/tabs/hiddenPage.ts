/** Phones hide the pages of other tabs by themselves. */
export const hiddenPage: object = {};
