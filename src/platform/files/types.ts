/** A file as a form takes it: on phones a description, by which the system finds the content itself. */
export interface FormFile {
  readonly uri: string;
  readonly name: string;
  readonly type: string;
}

export interface Files {
  /** The MIME type of what lies at an address, when that can be told. */
  typeOf(uri: string): Promise<string | undefined>;
  forForm(file: FormFile): Promise<FormFile>;
  /** Leaves nothing behind of a picture or a film that nobody needs any more. */
  discard(uri: string): void;
  /** At the start and when a customer leaves: deletes shared receipts, and whatever nobody came to discard. */
  discardLeftovers(): Promise<void>;
}
