import type { ReactNode } from 'react';

export interface PdfPagesProps {
  /** Needs no headers: the view loads it by itself, as a picture does. */
  uri: string;
  /** What a reader of the screen calls the document. */
  title: string;
  /** Beneath the lock no document may take the focus from the password, or run a script that asks for it. */
  isUnderLock: boolean;
  onLoad: () => void;
  onError: () => void;
  /** Stands in place of the pages where the device can't draw a PDF; `save` hands the customer the file. */
  withoutViewer: (save: () => void) => ReactNode;
}
