/*
 * Downloads a document into the cache and draws it from there. A new `uri` runs the effect again;
 * the outcome passes through `finish`, which sets the source and tells the parent, unless the
 * cleanup has run by then.
 */
import { downloadAsync } from 'expo-file-system/legacy';
import { useEffect, useEffectEvent, useState } from 'react';
import PdfRendererView from 'react-native-pdf-renderer';
import { files } from '@/platform/files';
import { placeInCache } from '@/platform/files/cache';
import type { PdfPagesProps } from './types';

/**
 * Counts across all views, so that two downloads don't write to one name.
 */
let downloads = 0;

/** The system's renderer reads only local files, so the document lies in the cache while it is shown. */
export const PdfPages = ({ uri, onLoad, onError }: PdfPagesProps) => {
  const [source, setSource] = useState<string>();
  const finish = useEffectEvent((file: string | undefined) => {
    setSource(file);
    if (file) onLoad();
    else onError();
  });

  useEffect(() => {
    let isWanted = true;
    let file: string | undefined;
    const download = async () => {
      file = await placeInCache(`document-${++downloads}.pdf`);
      // `downloadAsync` also resolves for a 404 and saves the error page, so the status decides.
      return (await downloadAsync(uri, file)).status === 200;
    };
    const done = download()
      .catch(() => false)
      .then((isThere) => isWanted && finish(isThere ? file : undefined));
    return () => {
      isWanted = false;
      // Waits until the download settles: before that, `file` may be unset or still being written.
      void done.then(() => file && files.discard(file));
    };
  }, [uri]);

  return source ? (
    <PdfRendererView source={source} distanceBetweenPages={0} onError={onError} style={{ backgroundColor: '#fff' }} />
  ) : null;
};
