import type { ReactNode } from 'react';

export interface PdfPagesProps {
  /** The document's address. The view loads it without headers, as it does with a picture. */
  uri: string;
  /** The document's name for screen readers. */
  title: string;
  /** Beneath the lock no document may take the focus from the password, or run a script that asks for it. */
  isUnderLock: boolean;
  onLoad: () => void;
  onError: () => void;
  /** Rendered in place of the pages in a browser that can't show a PDF; `save` downloads the file. */
  withoutViewer: (save: () => void) => ReactNode;
}
