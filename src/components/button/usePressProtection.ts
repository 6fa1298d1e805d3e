import { useEffect, useRef } from 'react';
import { useIsInFront } from '@/components/sheet/useIsInFront';
import { useLocked } from '@/core/hooks/useLocked';

/** Several quick presses count as one, which is handled this long after the last of them. */
const REST_MS = 300;

/**
 * Handles the press of a form's button: once for several quick presses, only when the form is valid, and not again
 * before the action has ended. The newest validation and action are called, so what was typed meanwhile counts. If the
 * customer closes the sheet, leaves the page or disables the button before the press is handled, the press is dropped.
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
