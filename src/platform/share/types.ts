export interface SharedText {
  title: string;
  message: string;
  url?: string;
}

export interface SharedFile {
  /** Without a file extension, which follows from the content. */
  name: string;
  /** "data:application/pdf;base64,…" */
  content: string;
}

/** It is no failure if the customer closes the system's sheet without sharing, or if a phone can't share a text. */
export interface Share {
  /** "copied" if the browser can't share: the text is on the clipboard then, and the customer should be told. */
  text(text: SharedText): Promise<'offered' | 'copied'>;
  /** "saved" if the browser can't share files: the file is among the customer's downloads then. */
  file(file: SharedFile): Promise<'offered' | 'saved'>;
}
