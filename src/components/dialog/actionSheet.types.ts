export interface ActionSheetHandle {
  show(): void;
}

export interface ActionSheetProps {
  options: readonly string[];
  title?: string;
  cancelButtonIndex?: number;
  /** iPhones draw this one in red. */
  destructiveButtonIndex?: number;
  /** One for each option. */
  functions?: readonly ((() => unknown) | undefined)[];
  getRef?: (handle: ActionSheetHandle) => void;
}
