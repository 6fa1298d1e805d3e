import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';
import type { LoadedScreen } from '@/core/navigation/lazyScreen';
import { useLockedRequest } from '@/core/hooks/useLocked';

/**
 * For a sheet whose code is loaded at the first press: `const [open, isOpening] = useLazySheet(Sheet, show)`. If the
 * customer has left Home by the time the code is there, the sheet must not cover the screen that is open then.
 */
export const useLazySheet = (sheet: Pick<LoadedScreen<never>, 'prepare'>, show: () => void) => {
  const home = use(NavigationContext);
  return useLockedRequest(async () => {
    await sheet.prepare();
    if (home?.isFocused() !== false) show();
  });
};
