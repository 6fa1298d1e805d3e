export const TerminalsWidget = () => null;
