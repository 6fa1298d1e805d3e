import { useEffect, useRef } from 'react';
import { useIsMounted } from '@/core/hooks/useIsMounted';
import { reportUnlessTold } from '@/core/net/errors';
import { formOf } from '@/core/net/request';
import { files } from '@/platform/files';
import { BpmsApi } from '../api';
import { isTooLarge, uploadNameOf, type FileEntry } from './entries';

let picks = 0;

async function upload({ uri = '', type = 'application/octet-stream', name }: FileEntry) {
  const file = await files.forForm({ uri, type, name: uploadNameOf({ name }) });
  const { data } = await BpmsApi.postFiles(formOf({ file }));
  return data?.id === undefined ? undefined : data;
}

/**
 * Uploads a field's files one after another, each once. The list may change during an upload, so an answer is written
 * to the current list.
 */
export function useUploads(entries: FileEntry[], setEntries: (entries: FileEntry[]) => void, sizeLimit: string) {
  const isMounted = useIsMounted();
  const current = useRef(entries);
  useEffect(() => {
    current.current = entries;
  }, [entries]);
  useEffect(() => () => current.current.forEach(({ uri, uploadData }) => uri && !uploadData && files.discard(uri)), []);
  const isPosting = useRef(false);

  const write = (list: FileEntry[]) => {
    current.current = list;
    setEntries(list);
  };
  const change = (key: string, changes: Partial<FileEntry>) =>
    write(current.current.map((entry) => (entry.key === key ? { ...entry, ...changes } : entry)));
  const nextToPost = () =>
    current.current.find((entry) => !entry.uploadData && !entry.hasFailed && !isTooLarge(entry, sizeLimit));

  const postAll = async () => {
    if (isPosting.current) return;
    isPosting.current = true;
    for (let entry = nextToPost(); entry; entry = nextToPost()) {
      const uploadData = await upload(entry).catch(reportUnlessTold);
      if (!isMounted.current) return;
      change(entry.key, { uploadData, hasFailed: !uploadData });
      // An identity document must not stay on the device once the bank has it.
      if (uploadData && entry.uri) files.discard(entry.uri);
    }
    isPosting.current = false;
  };

  return {
    add: (picked: Omit<FileEntry, 'key'>[]) => {
      if (picked.length === 0 || !isMounted.current) return;
      write([...picked.map((file) => ({ ...file, key: `picked-${++picks}` })), ...current.current]);
      void postAll();
    },
    retry: ({ key }: FileEntry) => {
      change(key, { hasFailed: false });
      void postAll();
    },
    remove: ({ key, uri }: FileEntry) => {
      write(current.current.filter((entry) => entry.key !== key));
      if (uri) files.discard(uri);
    },
  };
}
