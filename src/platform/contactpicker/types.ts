export interface Contact {
  name: string;
  /** The telephone numbers, written as in the address book. */
  numbers: readonly string[];
}

export interface ContactPicker {
  /** False in most browsers. */
  isAvailable(): boolean;
  /** The system's list of contacts; undefined if the customer cancels. Android needs the permission for contacts. */
  pick(): Promise<Contact | undefined>;
}
