import { files } from '@/platform/files';
import { formOf } from '../net/request';

const BEGINNINGS = [
  ['JVBERi0', 'application/pdf'],
  ['R0lGODdh', 'image/gif'],
  ['R0lGODlh', 'image/gif'],
  ['iVBORw0KGgo', 'image/png'],
  ['/9j/', 'image/jpg'],
] as const;

/** The MIME type of a file in Base64, recognised by its first characters. */
export const detectMimeType = (base64: string) => BEGINNINGS.find(([beginning]) => base64.startsWith(beginning))?.[1];

/** A file for a form, and a form that holds it. The file extension follows from `type`. */
export const uploadOf = async (uri: string, name: string, type: string) => {
  const file = await files.forForm({ uri, type, name: `${name}.${type.split('/')[1]}` });
  return { file, form: formOf({ file }) };
};

/** A video of the customer, ready to be sent. */
export const generateVideoObj = async (uri: string) => {
  const type = await files.typeOf(uri);
  if (!type) throw new Error('Nobody can tell what kind of film this is.');
  const { file, form } = await uploadOf(uri, 'UserVideo', type);
  return { compressedVideoUri: uri, videoObj: file, file: form };
};

/** `generateVideoObj`, but undefined if that fails. The video isn't compressed, in spite of the name. */
export const compressVideo = (uri: string) => generateVideoObj(uri).catch(() => undefined);
