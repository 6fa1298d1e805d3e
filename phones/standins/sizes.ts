/** A small phone with a high navigation bar at the bottom. */
export const WINDOW = { width: 360, height: 640, scale: 2, fontScale: 1 };
export const INSETS = { top: 24, bottom: 48, left: 0, right: 0 };

/** The size that the mocks report for a measured view or a picture. */
export const VIEW_SIZE = { width: WINDOW.width, height: 400 };
