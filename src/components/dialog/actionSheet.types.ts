export interface ActionSheetHandle {
  show(): void;
}

export interface ActionSheetProps {
  options: readonly string[];
  title?: string;
  cancelButtonIndex?: number;
  /** The option that deletes or ends something. iPhones show it in red, elsewhere it is `final`. */
  destructiveButtonIndex?: number;
  /** One callback for each option. */
  functions?: readonly ((() => unknown) | undefined)[];
  getRef?: (handle: ActionSheetHandle) => void;
}
