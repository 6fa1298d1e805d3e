export const TopAccount = () => null;
