export interface Links {
  /** Calls back for every link that opens the app, including the one that started it. */
  listen(listener: (url: string) => void): () => void;
  /**
   * Opens an address outside the app: a web page, a telephone number, an app store, another app. Rejects when it is
   * unsafe or nothing opens it.
   */
  open(address: string): Promise<void>;
}
