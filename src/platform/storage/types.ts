/** Texts by name that outlive the process. Anybody who holds the device can read them. A failure rejects. */
export interface Storage {
  get(key: string): Promise<string | null>;
  set(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
}
