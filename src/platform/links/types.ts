export interface Links {
  /** Gives the links that open the app, the one that started it included. */
  listen(listener: (url: string) => void): () => void;
  /**
   * Opens an address outside the app: a web page, a telephone number, an app store, another app. Rejects when it is
   * unsafe or nothing opens it.
   */
  open(address: string): Promise<void>;
}
