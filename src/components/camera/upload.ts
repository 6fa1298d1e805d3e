import { IS_IOS } from '@/core/constants/device';
import { files } from '@/platform/files';
import type { FormFile } from '@/platform/files/types';

/** What the callers get of a capture: the form to send, and the file in it. */
interface Upload {
  form: FormData;
  file: FormFile;
}

async function upload(name: string, type: string, uri: string): Promise<Upload> {
  const file = await files.forForm({ uri, type, name: `${name}.${type.split('/')[1]}` });
  const form = new FormData();
  // A phone's form takes the description in place of a file.
  form.append('file', file as unknown as Blob);
  return { form, file };
}

export const photoUpload = (uri: string) => upload(`nationalCodeImage_${IS_IOS ? 'IOS' : 'Android'}`, 'image/jpeg', uri);

export const videoUpload = (uri: string, type: string) => upload('UserVideo', type, uri);
