export const CardWidget = () => null;
