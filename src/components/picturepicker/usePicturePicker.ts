import { useCallback, useRef } from 'react';
import { useIsMounted } from '@/core/hooks/useIsMounted';
import { showToast } from '@/core/toast';
import { files } from '@/platform/files';
import { picturePicker } from '@/platform/picturepicker';
import { PickError, type PickFault, type PickOptions, type Picture } from '@/platform/picturepicker/types';
import { rights } from '@/platform/rights';

const WORDS: Record<Exclude<PickFault, 'libraryRefused'>, readonly [title: string, text: string]> = {
  cameraRefused: ['خطای دوربین', 'لطفاً دسترسی دوربین به تاورو را از بخش تنظیمات فعال کنید.'],
  noCamera: ['خطای دوربین', 'دوربین در دسترس نیست.'],
  unreadable: ['عکس خوانده نشد', 'لطفا عکس دیگری انتخاب کنید.'],
};

interface Options {
  /**
   * True: if there is no camera, no message is shown. A missing permission is always reported, because the customer can
   * grant it.
   */
  quietCamera?: boolean;
}

/**
 * Lets the customer pick pictures from the photo library or take them with the camera. `pick` returns an empty array if
 * the customer cancels, if it fails (the customer is told), while a picker is already open, and if the screen has been
 * unmounted meanwhile.
 */
export function usePicturePicker({ quietCamera = false }: Options = {}) {
  const isMounted = useIsMounted();
  const isOpen = useRef(false);

  const tell = useCallback(
    async (error: unknown) => {
      if (!(error instanceof PickError)) throw error;
      if (error.fault === 'libraryRefused') await rights.openSettings();
      else if (error.fault !== 'noCamera' || !quietCamera) showToast(...WORDS[error.fault]);
    },
    [quietCamera],
  );

  const pick = useCallback(
    async (options: PickOptions): Promise<Picture[]> => {
      if (isOpen.current) return [];
      isOpen.current = true;
      try {
        const pictures = await picturePicker.pick(options, () => isMounted.current);
        if (isMounted.current) return pictures;
        for (const { path } of pictures) files.discard(path);
      } catch (error) {
        await tell(error);
      } finally {
        isOpen.current = false;
      }
      return [];
    },
    [isMounted, tell],
  );

  /** One picture as a PNG in Base64, the format that the bank expects for signatures. No file is left on the device. */
  const pickPngBase64 = useCallback(
    async (options: PickOptions) => {
      const [picture] = await pick(options);
      if (!picture) return undefined;
      try {
        return await picturePicker.pngBase64(picture);
      } catch {
        showToast(...WORDS.unreadable);
        return undefined;
      } finally {
        files.discard(picture.path);
      }
    },
    [pick],
  );

  return { pick, pickPngBase64 };
}
