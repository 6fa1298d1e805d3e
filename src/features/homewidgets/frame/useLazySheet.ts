import { useIsInFront } from '@/components';
import type { LoadedScreen } from '@/core/navigation/lazyScreen';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { showToast } from '@/core/toast';

/**
 * For a sheet whose code is loaded at the first press: `const [open, isOpening] = useLazySheet(Sheet, show)`. By the
 * time the code is there, the customer may have opened something else, which the sheet must not cover.
 */
export const useLazySheet = (sheet: Pick<LoadedScreen<never>, 'prepare'>, show: () => void) => {
  const isInFront = useIsInFront();
  return useLockedRequest(async () => {
    const isLoaded = await sheet.prepare();
    if (!isInFront()) return;
    if (isLoaded) show();
    else showToast('این صفحه باز نشد', 'اتصال اینترنت را بررسی کنید و دوباره تلاش کنید.');
  });
};
