export const StaticWidget = () => null;
