/**
 * Returns null at each render, without props or state.
 */
export const StaticWidget = () => null;
