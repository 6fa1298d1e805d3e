/** Returns true when it has handled the press; otherwise the next older handler is called. */
export type BackHandler = () => boolean;

/** Android's Back key; in a browser its Back button and Escape. */
export interface Back {
  /** The newest handler is called first. If none handles the press, Android closes the app; a browser does nothing. */
  listen(handler: BackHandler): () => void;
  /** Ignores every press, so that no handler is called, however new. Returns the function that ends the block. */
  block(): () => void;
  /** Ends the app, or reloads it in a browser. On iPhones this is impossible and does nothing. */
  endApp(): void;
}
