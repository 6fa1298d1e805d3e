/**
 * Styles for an element that is drawn on or dragged: they keep a browser from scrolling the page or selecting text
 * meanwhile. Phones don't need them.
 */
export const still = { touchAction: 'none', userSelect: 'none', pointerEvents: 'auto' } as const;
