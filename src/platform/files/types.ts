/** A file in a form. On phones this is only a description, by which the system finds the content itself. */
export interface FormFile {
  readonly uri: string;
  readonly name: string;
  readonly type: string;
}

export interface Files {
  /** The MIME type of the file at this address, if it is known. */
  typeOf(uri: string): Promise<string | undefined>;
  forForm(file: FormFile): Promise<FormFile>;
  /** Deletes a picture or a video that is no longer needed. */
  discard(uri: string): void;
  /** Deletes shared receipts and whatever wasn't discarded. Called at the start and when a customer is forgotten. */
  discardLeftovers(): Promise<void>;
}
