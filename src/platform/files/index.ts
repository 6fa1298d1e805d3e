import { deleteAsync } from 'expo-file-system/legacy';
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

export const files: Files = {
  typeOf: async (uri) => TYPES[/\.(\w+)$/.exec(uri)?.[1]?.toLowerCase() ?? ''],
  forForm: async (file) => file,
  discard: (uri) => void deleteAsync(uri, { idempotent: true }).catch(() => undefined),
};
