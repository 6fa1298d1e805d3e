/**
 * Renders nothing and starts no request when it is mounted.
 */
export const PosClub = () => null;
