import { useEffect, useState } from 'react';
import { keyboard } from '@/platform/keyboard';

/** How much of the screen's lower end the keyboard covers now. */
export const useKeyboardHeight = () => {
  const [height, setHeight] = useState(0);
  useEffect(() => keyboard.listen(setHeight), []);
  return height;
};
