import type { ReactNode } from 'react';

export interface PdfPagesProps {
  /** Needs no headers: the view loads it by itself, as a picture does. */
  uri: string;
  /** What a reader of the screen calls the document. */
  title: string;
  onLoad: () => void;
  onError: () => void;
  /** Stands in place of the pages where the device can't draw a PDF; `save` hands the customer the file. */
  withoutViewer: (save: () => void) => ReactNode;
}
