export interface ActionSheetHandle {
  show(): void;
}

export interface ActionSheetProps {
  options: readonly string[];
  title?: string;
  cancelButtonIndex?: number;
  /** The option that iPhones show in red. */
  destructiveButtonIndex?: number;
  /** One callback for each option. */
  functions?: readonly ((() => unknown) | undefined)[];
  getRef?: (handle: ActionSheetHandle) => void;
}
