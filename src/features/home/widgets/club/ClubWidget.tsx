/**
 * Returns null, so it adds no view to its parent.
 */
export const ClubWidget = () => null;
