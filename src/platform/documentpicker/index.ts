/*
 * Opens the system's document picker for several files and has them copied to the cache.
 */
import { getDocumentAsync } from 'expo-document-picker';
import type { DocumentPicker } from './types';

export const documentPicker: DocumentPicker = {
  pick: async () => {
    const { assets } = await getDocumentAsync({ multiple: true, copyToCacheDirectory: true });
    // `assets` is null after a cancellation, which gives an empty list.
    return (assets ?? []).map(({ uri, name, mimeType, size }) => ({ uri, name, type: mimeType, size }));
  },
};
