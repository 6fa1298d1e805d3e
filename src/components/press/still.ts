/**
 * Styles for an element that is drawn on or dragged: they keep a browser from scrolling the page or selecting text
 * meanwhile. Phones don't need them.
 */
export const still = { touchAction: 'none', userSelect: 'none', pointerEvents: 'auto' } as const;

/** The same for an element that is only dragged sideways. A finger that moves up or down on it scrolls the page. */
export const stillSideways = { ...still, touchAction: 'pan-y' } as const;
