import { useEffect, useState } from 'react';
import { keyboard } from '@/platform/keyboard';

/** The position of the keyboard's upper edge on the screen; undefined while it is closed. */
export const useKeyboardTop = () => {
  const [edge, setEdge] = useState<number>();
  useEffect(() => keyboard.listen((height, top) => setEdge(height ? top : undefined)), []);
  return edge;
};
