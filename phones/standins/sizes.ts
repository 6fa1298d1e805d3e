/** A small phone with a wide bar of its own at the lower end. */
export const WINDOW = { width: 360, height: 640, scale: 2, fontScale: 1 };
export const INSETS = { top: 24, bottom: 48, left: 0, right: 0 };

/** What a view that is measured, and a picture, is told of its size. */
export const VIEW_SIZE = { width: WINDOW.width, height: 400 };
