import { useEffect, useState } from 'react';
import { keyboard } from '@/platform/keyboard';

/** Where on the screen the keyboard begins, while there is one. */
export const useKeyboardTop = () => {
  const [edge, setEdge] = useState<number>();
  useEffect(() => keyboard.listen((height, top) => setEdge(height ? top : undefined)), []);
  return edge;
};
