import { useRef, useState } from 'react';
import type { TextInputRef } from '@/components';
import { eventNames, generatingAnalyticEvent } from '@/core/analytics';

/** For a field whose keyboard can be switched from digits to letters and back. */
export function useKeyboardSwitch() {
  const field = useRef<TextInputRef>(null);
  const [isNumeric, setNumeric] = useState(true);

  const changeKeyboard = () => {
    setNumeric(!isNumeric);
    generatingAnalyticEvent(eventNames.destinationsKeyboardType, { type: isNumeric ? 'default' : 'numeric' });
    field.current?.focus();
  };

  return { field, isNumeric, changeKeyboard };
}
