export const ShortcutWidget = () => null;
