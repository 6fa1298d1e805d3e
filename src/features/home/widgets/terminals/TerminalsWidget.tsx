/**
 * Renders nothing, so it takes up no space by itself.
 */
export const TerminalsWidget = () => null;
