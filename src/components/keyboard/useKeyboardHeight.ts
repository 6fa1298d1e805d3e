import { useEffect, useState } from 'react';
import { keyboard } from '@/platform/keyboard';

/** The height of the part of the screen that the keyboard covers. */
export const useKeyboardHeight = () => {
  const [height, setHeight] = useState(0);
  useEffect(() => keyboard.listen(setHeight), []);
  return height;
};
