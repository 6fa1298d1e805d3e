export const ClubWidget = () => null;
