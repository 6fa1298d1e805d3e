export const PosClub = () => null;
