/**
 * Returns null, so its place in a layout stays empty.
 */
export const Kuknos = () => null;
