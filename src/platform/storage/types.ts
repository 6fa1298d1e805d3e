/** Texts by name that outlive the process. Anybody who holds the device can read them. A failure rejects. */
export interface Storage {
  get(key: string): Promise<string | null>;
  set(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
  /** Calls back after another tab of the browser has changed the text. Returns the function that unsubscribes. */
  listen(key: string, listener: () => void): () => void;
}
