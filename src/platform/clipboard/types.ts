/**
 * Browsers let the app read a copied text only after a touch, and ask the customer first. After a refusal `read`
 * rejects.
 */
export interface Clipboard {
  copy(text: string): Promise<void>;
  read(): Promise<string>;
}
