/**
 * Returns null, which React accepts as a component without output.
 */
export const MirvoCard = () => null;
