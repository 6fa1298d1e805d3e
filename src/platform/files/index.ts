import { applicationId } from 'expo-application';
// The legacy `deleteAsync` can't delete files outside the cache, where Android's picture picker puts some pictures.
import { File } from 'expo-file-system';
import { os } from '../os';
import { emptyCache } from './cache';
import type { Files } from './types';

const TYPES: Partial<Record<string, string>> = {
  '3gp': 'video/3gpp',
  aac: 'audio/aac',
  gif: 'image/gif',
  heic: 'image/heic',
  jpeg: 'image/jpeg',
  jpg: 'image/jpeg',
  m4a: 'audio/mp4',
  mov: 'video/quicktime',
  mp3: 'audio/mpeg',
  mp4: 'video/mp4',
  pdf: 'application/pdf',
  png: 'image/png',
  webp: 'image/webp',
};

/**
 * Up to Android 9, the picture picker returns the customer's own photo instead of a copy. That photo must not be
 * deleted.
 */
const isOurs = (uri: string) => os !== 'android' || uri.includes(`/${applicationId}/`);

export const files: Files = {
  typeOf: async (uri) => TYPES[/\.(\w+)$/.exec(uri)?.[1]?.toLowerCase() ?? ''],
  forForm: async (file) => file,
  discard: (uri) => {
    try {
      // This file is also type-checked for browsers, where the library declares the class without methods.
      if (isOurs(uri)) (new File(uri) as File & { delete(): void }).delete();
    } catch {
      // It is gone already.
    }
  },
  discardLeftovers: emptyCache,
};
