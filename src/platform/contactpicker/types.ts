export interface Contact {
  name: string;
  /** As they stand in the address book. */
  numbers: readonly string[];
}

export interface ContactPicker {
  /** False in most browsers. */
  isAvailable(): boolean;
  /** The system's list of contacts; nothing when the customer cancels. Android wants the right "contacts" first. */
  pick(): Promise<Contact | undefined>;
}
