/** For what fingers draw on or move: a browser neither scrolls the page with them nor selects texts. Phones don't need it. */
export const still = { touchAction: 'none', userSelect: 'none', pointerEvents: 'auto' } as const;
