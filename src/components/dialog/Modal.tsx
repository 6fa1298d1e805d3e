import { useId, useLayoutEffect } from 'react';
import { stack } from '@/components/sheet/stack';
import type { DialogProps } from './types';

/**
 * A dialog in the middle of a layer that covers the whole screen. Like a sheet it renders nothing in its own place:
 * `SheetHost` renders `content`, which gets its React context from there.
 */
export const Modal = ({ modalVisible = false, ...props }: DialogProps & { modalVisible?: boolean }) => {
  const key = useId();

  useLayoutEffect(() => {
    if (modalVisible) stack.update(key, props);
  });

  useLayoutEffect(() => {
    if (!modalVisible) return;
    stack.presentDialog(key, props);
    return () => stack.dismiss(key);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- later props reach the host through the effect above
  }, [key, modalVisible]);

  return null;
};
