/**
 * Renders nothing and offers nothing to press; it returns null.
 */
export const ShortcutWidget = () => null;
