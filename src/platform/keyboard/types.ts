export interface Keyboard {
  dismiss(): void;
  /** Reports the height that the keyboard covers, 0 when it is closed, and the position of its upper edge. */
  listen(listener: (height: number, top: number) => void): () => void;
}
