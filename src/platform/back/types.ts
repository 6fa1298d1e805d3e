/** Answers true when it has dealt with the press; else the next older handler is asked. */
export type BackHandler = () => boolean;

/** Android's Back key; in a browser its Back button and Escape. */
export interface Back {
  /** The newest handler is asked first. A press that nobody deals with closes the app on Android and does nothing in a browser. */
  listen(handler: BackHandler): () => void;
  /** Swallows every press, so that no handler is asked, however new. Returns the function that ends the block. */
  block(): () => void;
  /** Ends the app; in a browser it starts anew. iPhones have no such thing and do nothing. */
  endApp(): void;
}
