/**
 * Renders nothing: it takes no props and just returns null.
 */
export const CardWidget = () => null;
