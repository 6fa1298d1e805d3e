import { useEffect, useEffectEvent, useState } from 'react';
import type { PdfPagesProps } from './types';

/**
 * Browsers show no PDF in a sandboxed frame. So the frame gets a copy whose type is fixed: whatever the server has
 * sent, it can't run as a page of the app's origin.
 */
const copyOf = async (uri: string) => {
  const response = await fetch(uri, { referrerPolicy: 'no-referrer' });
  return response.ok ? new Blob([await response.arrayBuffer()], { type: 'application/pdf' }) : undefined;
};

export const PdfPages = ({ uri, title, isUnderLock, onLoad, onError, withoutViewer }: PdfPagesProps) => {
  const [source, setSource] = useState<string>();
  const finish = useEffectEvent((address: string | undefined) => {
    setSource(address);
    if (address) onLoad();
    else onError();
  });

  useEffect(() => {
    let isWanted = true;
    let address: string | undefined;
    void copyOf(uri)
      .catch(() => undefined)
      .then((copy) => {
        if (!isWanted) return;
        address = copy && URL.createObjectURL(copy);
        finish(address);
      });
    return () => {
      isWanted = false;
      if (address) URL.revokeObjectURL(address);
    };
  }, [uri]);

  if (!source || isUnderLock) return null;
  const save = () => Object.assign(document.createElement('a'), { href: source, download: `${title}.pdf` }).click();
  if (!navigator.pdfViewerEnabled) return withoutViewer(save);
  return <iframe src={`${source}#toolbar=0&view=FitH`} title={title} style={{ flex: 1, width: '100%', border: 0 }} />;
};
