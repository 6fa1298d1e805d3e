/*
 * Lets the customer choose files and gives each a `blob:` address, which holds the file until it
 * is revoked.
 */
import { chooseFiles } from '../chooseFiles.web';
import type { DocumentPicker } from './types';

export const documentPicker: DocumentPicker = {
  pick: async () =>
    (await chooseFiles({ multiple: true })).map((file) => ({
      uri: URL.createObjectURL(file),
      name: file.name,
      type: file.type || undefined,
      size: file.size,
    })),
};
