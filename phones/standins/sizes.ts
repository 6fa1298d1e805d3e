export const WINDOW = { width: 390, height: 844, scale: 3, fontScale: 1 };

/** Nothing is laid out here: every view that asks is told this. */
export const VIEW_SIZE = { width: WINDOW.width, height: 400 };
