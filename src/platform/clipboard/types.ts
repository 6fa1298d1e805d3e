/** Browsers ask the customer before they give the text away, and only after a touch. A refusal rejects. */
export interface Clipboard {
  copy(text: string): Promise<void>;
  read(): Promise<string>;
}
