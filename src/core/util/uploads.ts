import { files } from '@/platform/files';
import { formOf } from '../net/request';

const BEGINNINGS = [
  ['JVBERi0', 'application/pdf'],
  ['R0lGODdh', 'image/gif'],
  ['R0lGODlh', 'image/gif'],
  ['iVBORw0KGgo', 'image/png'],
  ['/9j/', 'image/jpg'],
] as const;

/** What a file in Base64 is, by how it begins. */
export const detectMimeType = (base64: string) => BEGINNINGS.find(([beginning]) => base64.startsWith(beginning))?.[1];

/** A film of the customer, ready to be sent. */
export const generateVideoObj = async (uri: string) => {
  const type = await files.typeOf(uri);
  if (!type) throw new Error('Nobody can tell what kind of film this is.');
  const videoObj = await files.forForm({ uri, type, name: `UserVideo.${type.split('/')[1]}` });
  return { compressedVideoUri: uri, videoObj, file: formOf({ file: videoObj }) };
};

/** The same, and nothing where that fails. The film is sent as it was recorded. */
export const compressVideo = (uri: string) => generateVideoObj(uri).catch(() => undefined);
