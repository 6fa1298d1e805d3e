export const MirvoCard = () => null;
