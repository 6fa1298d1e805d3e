import type { RefObject } from 'react';
import { showToast } from '@/core/toast';
import { useIsMounted } from '@/core/hooks/useIsMounted';
import { useLocked } from '@/core/hooks/useLocked';
import { files } from '@/platform/files';
import type { FormFile } from '@/platform/files/types';
import { cutToDocument, photoUpload } from './documentPhoto';
import type { CameraHandle } from './types';

/**
 * Called with the form to send, the file in it, and the camera. If it returns a promise, no further photo is taken
 * until that settles.
 */
export type OnPhoto = (form: FormData, file: FormFile, camera: CameraHandle) => unknown;

/** Takes a photo of a document. */
export const usePhoto = (camera: RefObject<CameraHandle | null>, onPhoto: OnPhoto) => {
  const isMounted = useIsMounted();
  return useLocked(async () => {
    const handle = camera.current;
    if (!handle) return;
    const photo = await handle.takePhoto().catch(() => undefined);
    if (!photo) return showToast('خطای دوربین', 'عکس گرفته نشد. لطفا دوباره تلاش کنید.');
    const uri = await cutToDocument(photo);
    if (!isMounted.current) return files.discard(uri);
    const { form, file } = await photoUpload(uri);
    await onPhoto(form, file, handle);
  });
};
