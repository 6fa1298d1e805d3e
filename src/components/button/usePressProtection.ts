import { useEffect, useRef } from 'react';
import { useIsInFront } from '@/components/sheet/useIsInFront';
import { useLocked } from '@/core/hooks/useLocked';

/** A burst of presses counts as one, taken when the fingers have come to rest. */
const REST_MS = 300;

/**
 * The press of a form's button: once for a burst, only when the form is valid, and not again before what it started
 * has ended. The validation and the action are the newest ones, so what was typed meanwhile counts. Whoever closes the
 * sheet, leaves the page or does what disables the button in that moment has taken the press back.
 */
export function usePressProtection(onSubmit?: () => unknown, checkValidation?: () => boolean, disabled = false) {
  const wait = useRef<ReturnType<typeof setTimeout>>(undefined);
  const submit = useLocked(() => (!disabled && (!checkValidation || checkValidation()) ? onSubmit?.() : undefined));
  const isInFront = useIsInFront();
  useEffect(() => () => clearTimeout(wait.current), []);

  return () => {
    clearTimeout(wait.current);
    wait.current = setTimeout(() => {
      if (isInFront()) submit();
    }, REST_MS);
  };
}
