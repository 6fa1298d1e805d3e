import { useEffect, useId, useImperativeHandle, useLayoutEffect, useRef, useState, type Ref } from 'react';
import { stack } from './stack';
import type { SheetHandle, SheetProps } from './types';

interface Props extends SheetProps {
  /** Gets the handle that opens and closes the sheet. */
  ref?: Ref<SheetHandle>;
  /** A callback for the same handle, called once on mount. */
  getRef?: (handle: SheetHandle) => void;
}

/**
 * The basis of every sheet. It renders nothing in its own place: while it is open, `SheetHost` renders its children,
 * which so get their React context from the shell, not from the page.
 */
export const NewModalSheet = ({ ref, getRef, ...props }: Props) => {
  const key = useId();
  const newest = useRef<SheetProps>(props);
  const { index } = props;

  useLayoutEffect(() => {
    newest.current = props;
    stack.update(key, props);
  });

  const [handle] = useState<SheetHandle>(() => {
    const dismiss = () => stack.dismiss(key);
    return {
      present: () => stack.present(key, newest.current),
      dismiss,
      close: dismiss,
      snapToIndex: (to) => stack.snapTo(key, to),
      isOpen: () => stack.isOpen(key),
      isDragged: () => stack.isDragged(key),
    };
  });

  useImperativeHandle(ref, () => handle, [handle]);

  useLayoutEffect(() => {
    getRef?.(handle);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- screens pass an inline callback, a new one at each render
  }, []);

  useEffect(() => {
    if (index !== undefined) handle.snapToIndex(index);
  }, [handle, index]);

  useEffect(() => handle.dismiss, [handle]);

  return null;
};
