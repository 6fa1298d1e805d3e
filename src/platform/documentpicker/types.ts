export interface PickedDocument {
  /** The app's own copy, for `files.forForm`. Give it to `files.discard` in the end. */
  uri: string;
  name: string;
  type?: string;
  /** In bytes. */
  size?: number;
}

export interface DocumentPicker {
  /** Several files of any kind; none when the customer cancels. Browsers allow it only right after a press. */
  pick(): Promise<PickedDocument[]>;
}
