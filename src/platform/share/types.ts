export interface SharedText {
  title: string;
  message: string;
  url?: string;
}

export interface SharedFile {
  /** Without an ending: that follows from the content. */
  name: string;
  /** "data:application/pdf;base64,…" */
  content: string;
}

/** Customers who turn away from the system's sheet have not failed. */
export interface Share {
  /** "copied" where a browser shares nothing: the text is on the clipboard, and the customer should be told. */
  text(text: SharedText): Promise<'offered' | 'copied'>;
  /** "saved" where a browser shares no files: it lies among the customer's downloads. */
  file(file: SharedFile): Promise<'offered' | 'saved'>;
}
