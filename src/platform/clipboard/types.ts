/**
 * Browsers let the app read a copied text only after a touch, and ask the customer first. After a refusal `read`
 * rejects.
 */
export interface Clipboard {
  copy(text: string): Promise<void>;
  read(): Promise<string>;
  /**
   * Whether there is a text. Only iPhones have this: they ask the customer at each reading, so `read` only after a
   * press there.
   */
  hasText?(): Promise<boolean>;
}
